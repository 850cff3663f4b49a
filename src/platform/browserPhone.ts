import { moveClock } from '@/common/clock';
import type { AppStatus } from './appState';
import type { PhoneContact } from './contacts';
import type { PermissionAnswer, PermissionKind } from './permissions';
import type { Position } from './position';
import { signal } from './signal';
import type { SignInReason } from './signInFailure';

/** A file that a picker gives without asking. */
export interface GivenFile {
  name: string;
  type: string;
  content: string;
}

export const appStateChange = signal<AppStatus>();
export const smsArrival = signal<string>();
/** Links and widget taps that come from outside the app. */
export const linkArrival = signal<string>();
export const widgetTap = signal<string>();

let status: AppStatus = 'active';
let sms: string | null = null;
let clock = 0;

/**
 * Stands in for the phone where a browser can't. These answers can be read and changed at any time as
 * `window.vantiro.device`. To have them from the start, set `window.vantiro = { device: { … } }` before the page loads.
 */
export const phone = {
  /**
   * The answer when the app asks. Until then a permission counts as "denied", unless it is "blocked" or "unavailable".
   */
  permissions: {
    notification: 'granted',
    location: 'granted',
    camera: 'granted',
    contacts: 'granted',
    storageRead: 'granted',
    storageWrite: 'granted',
  } as Record<PermissionKind, PermissionAnswer>,
  /** null: the phone can't find its position. */
  position: { latitude: 12.9716, longitude: 77.5946 } as Position | null,
  /** How a prompt ends; "open" leaves it open until the app closes it. */
  lock: { enrolled: false, answer: 'success' as 'success' | 'failure' | 'cancel' | 'open' },
  /** null: the phone has no number to offer. Left out, the user has not chosen yet. */
  phoneHint: undefined as string | null | undefined,
  googleAccount: { email: 'asha.rao@mail.example', serverAuthCode: 'browser-auth-code' } as
    | { email: string; serverAuthCode: string }
    | { failure: SignInReason; message?: string },
  contacts: [
    { id: '1', displayName: 'Asha Rao', givenName: 'Asha', familyName: 'Rao', phoneNumbers: ['+91 98450 11223'] },
    {
      id: '2',
      displayName: 'Dr. Imran Shaikh',
      givenName: 'Imran',
      familyName: 'Shaikh',
      phoneNumbers: ['9845022334'],
    },
    { id: '3', displayName: 'Meera Nair', givenName: 'Meera', familyName: 'Nair', phoneNumbers: ['098450 33445'] },
    {
      id: '4',
      displayName: 'Rohan Das',
      givenName: 'Rohan',
      familyName: 'Das',
      phoneNumbers: ['98450-44556', '9845055667'],
    },
    { id: '5', displayName: 'Speedy Garage', givenName: 'Speedy', familyName: 'Garage', phoneNumbers: ['9845066778'] },
  ] as PhoneContact[],
  /** "ask" opens the browser's own file chooser, for the camera too. */
  pickedFile: 'ask' as GivenFile | 'ask' | 'cancel',
  /** The beginnings of the addresses that some app on the phone opens. */
  apps: ['http', 'https', 'tel', 'mailto', 'sms', 'whatsapp', 'geo'],
  attributionId: 'browser-attribution-id',
  analyticsId: 'browser-analytics-id',
  apiLevel: 34,
  ipAddress: '127.0.0.1',
  /** False: the picture that covers the app while it starts is left out. */
  splash: true,

  /**
   * What the app did to the phone: addresses opened, things shared, downloads named in its notifications, the text last
   * copied, the icons of the status bar.
   */
  opened: [] as string[],
  shared: [] as { title?: string; message?: string; file?: string }[],
  notified: [] as string[],
  copied: '',
  statusBar: 'dark' as 'light' | 'dark',

  get appState() {
    return status;
  },
  set appState(next: AppStatus) {
    if (next === status) return;
    status = next;
    appStateChange.send(next);
  },
  /** A text message, or its code alone. It waits until the app reads it, and is null from then on. */
  get smsCode() {
    return sms;
  },
  set smsCode(next: string | null) {
    sms = next;
    if (next) smsArrival.send(next);
  },
  /** Milliseconds added to now. */
  get clock() {
    return clock;
  },
  set clock(next: number) {
    clock = next;
    moveClock(next);
  },
};

export type BrowserPhone = typeof phone;

/** Entries that are left out of `permissions` or `lock` stay as they are. */
export type PhoneChanges = Partial<Omit<BrowserPhone, 'permissions' | 'lock'>> & {
  permissions?: Partial<BrowserPhone['permissions']>;
  lock?: Partial<BrowserPhone['lock']>;
};

const given = (globalThis as { vantiro?: { device?: PhoneChanges } }).vantiro?.device;
if (given) {
  const { permissions, lock, ...rest } = given;
  Object.assign(phone.permissions, permissions);
  Object.assign(phone.lock, lock);
  Object.assign(phone, rest);
}
