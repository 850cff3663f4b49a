import { getRandomBytes } from 'expo-crypto';
import BlobUtil from 'react-native-blob-util';
import { createMMKV } from 'react-native-mmkv';
import { platformName } from './platformName';
import { secureStorage } from './secureStorage';

/** Key-value storage that answers at once, so that what it holds is there before the first screen is drawn. */
export interface Vault {
  getString(key: string): string | undefined;
  /** Throws when there is no room left; the older value stays. */
  set(key: string, value: string): void;
  remove(key: string): void;
  keys(): string[];
}

const KEY_NAME = 'vault';
const KEY_LENGTH = 32;

function keptKey() {
  try {
    return secureStorage.getItem(KEY_NAME);
  } catch {
    // Some phones lose their key store, with a new system or a new lock.
    return null;
  }
}

/** The first 32 characters are the key, the longest that the store takes. The rest names the file of this key. */
function key() {
  const kept = keptKey();
  if (kept) return kept;
  const made = Array.from(getRandomBytes(20), (byte) => byte.toString(16).padStart(2, '0')).join('');
  secureStorage.setItem(KEY_NAME, made);
  return made;
}

const held = key();

const store = createMMKV({
  // Each key has a file of its own: without its key, an older file would be read as noise.
  id: `state${held.slice(KEY_LENGTH)}`,
  encryptionKey: held.slice(0, KEY_LENGTH),
  encryptionType: 'AES-256',
  // The default place is among the documents, which iOS shows to the user and to other apps.
  ...(platformName() === 'ios' && { path: `${BlobUtil.fs.dirs.LibraryDir}/state` }),
});

export const vault: Vault = {
  getString: (key) => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove: (key) => {
    store.remove(key);
  },
  keys: () => store.getAllKeys(),
};
