import * as Native from 'react-native-permissions';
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

const android: Record<Asked, Native.Permission> = {
  location: 'android.permission.ACCESS_FINE_LOCATION',
  camera: 'android.permission.CAMERA',
  contacts: 'android.permission.READ_CONTACTS',
  storageRead: 'android.permission.READ_EXTERNAL_STORAGE',
  storageWrite: 'android.permission.WRITE_EXTERNAL_STORAGE',
};
/** iOS has no permission for files: an app only reaches its own. */
const ios: Partial<Record<Asked, Native.Permission>> = {
  location: 'ios.permission.LOCATION_WHEN_IN_USE',
  camera: 'ios.permission.CAMERA',
  contacts: 'ios.permission.CONTACTS',
};

const nameOf = (kind: Asked) => (platformName() === 'ios' ? ios : android)[kind];

export const permissions: Permissions = {
  async check(kind) {
    if (kind === 'notification') return (await Native.checkNotifications()).status;
    const name = nameOf(kind);
    return name ? Native.check(name) : 'granted';
  },
  async request(kind, rationale) {
    if (kind === 'notification') return (await Native.requestNotifications(['alert', 'sound', 'badge'])).status;
    const name = nameOf(kind);
    return name ? Native.request(name, rationale) : 'granted';
  },
  openSettings: () => Native.openSettings('application'),
};
