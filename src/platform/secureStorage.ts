import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItem, setItem } from 'expo-secure-store';

/** A few short texts, kept in the phone's key store. Keys are of letters, digits, ".", "-" and "_". */
export interface SecureStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): Promise<void>;
}

export const secureStorage: SecureStorage = {
  getItem: (key) => getItem(key),
  // iOS may start the app while the phone is locked.
  setItem: (key, value) => setItem(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK }),
  removeItem: (key) => deleteItemAsync(key),
};
