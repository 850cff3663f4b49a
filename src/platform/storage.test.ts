import type { Vault } from './storage';

const mockKeyStore = new Map<string, string>();
const mockOpened: { encryptionKey: string; encryptionType: string }[] = [];

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockKeyStore.get(key) ?? null,
  setItem: (key: string, value: string) => void mockKeyStore.set(key, value),
}));
jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => crypto.getRandomValues(new Uint8Array(length)),
}));
jest.mock('react-native-mmkv', () => ({
  createMMKV: (options: (typeof mockOpened)[number]) => {
    mockOpened.push(options);
    return {};
  },
}));

const start = () => jest.isolateModules(() => require('./storage') as { vault: Vault });

test('the phone opens its storage with the same key at every start', () => {
  start();
  start();
  const [first, second] = mockOpened;
  expect(first.encryptionKey).toMatch(/^[\da-f]{32}$/);
  expect(second).toEqual(first);
  expect(first.encryptionType).toBe('AES-256');
});
