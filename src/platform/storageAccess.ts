import { deviceInfo } from './deviceInfo';
import { type PermissionKind, permissions, type Rationale } from './permissions';

/** From this version on, Android lets an app write its own files and downloads without asking. */
const FREE_STORAGE = 30;

/** The user has refused. */
export class NoStorage extends Error {}

export async function askForStorage(kinds: PermissionKind[], reason?: Rationale) {
  if (deviceInfo.apiLevel >= FREE_STORAGE) return;
  for (const kind of kinds) {
    if ((await permissions.request(kind, reason)) !== 'granted') throw new NoStorage();
  }
}

/** The reason that Android shows before it asks again. */
export const storageReason: Rationale = {
  title: 'Storage Permission Required',
  message: 'App needs access to your storage to download photos',
  buttonPositive: 'Confirm',
};
