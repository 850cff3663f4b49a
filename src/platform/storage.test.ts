import type { Vault } from './storage';

const mockKeyStore = new Map<string, string>();
const mockOpened: { encryptionKey: string; encryptionType: string }[] = [];
const mockDeleted = jest.fn();

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => {
    if (mockKeyStore.get(key) === 'broken') throw new Error('The key store is gone');
    return mockKeyStore.get(key) ?? null;
  },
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
  deleteMMKV: (id: string) => mockDeleted(id),
}));

const start = () => jest.isolateModules(() => require('./storage') as { vault: Vault });

beforeEach(() => {
  mockKeyStore.clear();
  mockOpened.length = 0;
  mockDeleted.mockClear();
});

test('the phone opens its storage with the same key at every start', () => {
  start();
  expect(mockDeleted).toHaveBeenCalledTimes(1);
  start();
  expect(mockDeleted).toHaveBeenCalledTimes(1);
  const [first, second] = mockOpened;
  expect(first.encryptionKey).toMatch(/^[\da-f]{32}$/);
  expect(second).toEqual(first);
  expect(first.encryptionType).toBe('AES-256');
});

test('a phone that has lost its key starts anew, without what that key had locked', () => {
  mockKeyStore.set('vault', 'broken');
  start();
  expect(mockDeleted).toHaveBeenCalledWith('state');
  expect(mockOpened[0].encryptionKey).toMatch(/^[\da-f]{32}$/);
});
