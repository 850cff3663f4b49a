import type { SecureStorage } from './secureStorage';

const PREFIX = 'secure.';

/** A browser has no key store. These texts are only as safe as the browser's own profile. */
export const secureStorage: SecureStorage = {
  getItem: (key) => localStorage.getItem(PREFIX + key),
  setItem: (key, value) => localStorage.setItem(PREFIX + key, value),
  removeItem: async (key) => localStorage.removeItem(PREFIX + key),
};
