import * as Native from 'react-native-permissions';
import { deviceInfo } from './deviceInfo';
import { platformName } from './platformName';

export type PermissionKind = 'notification' | 'location' | 'camera' | 'contacts' | 'storageRead' | 'storageWrite';
/** "denied" may still be asked for, "blocked" only changes in the phone's settings. */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** The app's own explanation, shown by Android before it asks again. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
}

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionAnswer>;
  request(kind: PermissionKind, rationale?: Rationale): Promise<PermissionAnswer>;
  /** Opens the app's page in the phone's settings. */
  openSettings(): Promise<void>;
}

type Asked = Exclude<PermissionKind, 'notification'>;

const EXACT = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH = 'android.permission.ACCESS_COARSE_LOCATION';

const android: Record<Asked, Native.Permission> = {
  location: EXACT,
  camera: 'android.permission.CAMERA',
  contacts: 'android.permission.READ_CONTACTS',
  storageRead: 'android.permission.READ_EXTERNAL_STORAGE',
  storageWrite: 'android.permission.WRITE_EXTERNAL_STORAGE',
};
const ios: Partial<Record<Asked, Native.Permission>> = {
  location: 'ios.permission.LOCATION_WHEN_IN_USE',
  camera: 'ios.permission.CAMERA',
  contacts: 'ios.permission.CONTACTS',
};

/** The Android version, 13, that has done away with the permissions for files. iOS never had any. */
const NO_STORAGE_PERMISSION = 33;

function nameOf(kind: Asked) {
  if (platformName() === 'ios') return ios[kind];
  const isGone = kind.startsWith('storage') && deviceInfo.apiLevel >= NO_STORAGE_PERMISSION;
  return isGone ? undefined : android[kind];
}

export const permissions: Permissions = {
  async check(kind) {
    if (kind === 'notification') return (await Native.checkNotifications()).status;
    const name = nameOf(kind);
    return name ? Native.check(name) : 'granted';
  },
  async request(kind, rationale) {
    if (kind === 'notification') return (await Native.requestNotifications(['alert', 'sound', 'badge'])).status;
    const name = nameOf(kind);
    // Android has to be asked for both at once, and the user may allow only the rough position. That is no help in an
    // emergency, so only the exact one counts as granted. Asked again, the phone offers it.
    if (name === EXACT) return (await Native.requestMultiple([EXACT, ROUGH]))[EXACT];
    return name ? Native.request(name, rationale) : 'granted';
  },
  openSettings: () => Native.openSettings('application'),
};
