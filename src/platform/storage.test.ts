const mockKeyStore = new Map<string, string>();
const mockOpened: { id: string; path?: string; encryptionKey: string; encryptionType: string }[] = [];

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
}));
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { DocumentDir: '/app/Documents', LibraryDir: '/app/Library' } },
}));

/** How the storage is opened at a start. */
const start = () => {
  jest.isolateModules(() => jest.requireActual('./storage'));
  return mockOpened.at(-1)!;
};

beforeEach(() => mockKeyStore.clear());

test('the phone opens its storage with the same key at every start, and out of the sight of others', () => {
  const first = start();
  expect(start()).toEqual(first);
  expect(first.encryptionKey).toMatch(/^[\da-f]{32}$/);
  expect(first.encryptionType).toBe('AES-256');
  expect(first.path).toMatch('/app/Library/');
});

test('a phone that has lost its key starts anew, without what that key had locked', () => {
  const { id, encryptionKey } = start();
  mockKeyStore.set('vault', 'broken');
  const next = start();
  expect(next.id).not.toBe(id);
  expect(next.encryptionKey).not.toBe(encryptionKey);
});
