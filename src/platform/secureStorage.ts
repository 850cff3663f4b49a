import { deleteItemAsync, getItem, setItem } from 'expo-secure-store';

/** A few short texts, kept in the phone's key store. Keys are of letters, digits, ".", "-" and "_". */
export interface SecureStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): Promise<void>;
}

export const secureStorage: SecureStorage = {
  getItem: (key) => getItem(key),
  setItem: (key, value) => setItem(key, value),
  removeItem: (key) => deleteItemAsync(key),
};
