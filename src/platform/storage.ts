import { getRandomBytes } from 'expo-crypto';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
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
const STORE = 'state';

function keptKey() {
  try {
    return secureStorage.getItem(KEY_NAME);
  } catch {
    // Some phones lose their key store, with a new system or a new lock.
    return null;
  }
}

/** 32 characters, the longest key that the store takes. */
function encryptionKey() {
  const kept = keptKey();
  if (kept) return kept;
  // What an older key has locked can't be read any more, and would come back as noise.
  deleteMMKV(STORE);
  const key = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  secureStorage.setItem(KEY_NAME, key);
  return key;
}

const store = createMMKV({ id: STORE, encryptionKey: encryptionKey(), encryptionType: 'AES-256' });

export const vault: Vault = {
  getString: (key) => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove: (key) => {
    store.remove(key);
  },
  keys: () => store.getAllKeys(),
};
