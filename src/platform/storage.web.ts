import type { Vault } from './storage';

const PREFIX = 'vault.';

export const vault: Vault = {
  getString: (key) => localStorage.getItem(PREFIX + key) ?? undefined,
  set: (key, value) => localStorage.setItem(PREFIX + key, value),
  remove: (key) => localStorage.removeItem(PREFIX + key),
  keys: () => Object.keys(localStorage).flatMap((key) => (key.startsWith(PREFIX) ? key.slice(PREFIX.length) : [])),
};
