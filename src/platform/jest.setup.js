// Unit tests have no phone. What needs one answers as in the browser build: `phone` of ./browserPhone says what.
jest.mock('@/platform/contacts', () => jest.requireActual('@/platform/contacts.web'));
jest.mock('@/platform/deviceLock', () => jest.requireActual('@/platform/deviceLock.web'));
jest.mock('@/platform/files', () => jest.requireActual('@/platform/files.web'));
jest.mock('@/platform/googleSignIn', () => jest.requireActual('@/platform/googleSignIn.web'));
jest.mock('@/platform/installationId', () => jest.requireActual('@/platform/installationId.web'));
jest.mock('@/platform/permissions', () => jest.requireActual('@/platform/permissions.web'));
jest.mock('@/platform/phoneHint', () => jest.requireActual('@/platform/phoneHint.web'));
jest.mock('@/platform/pickers', () => jest.requireActual('@/platform/pickers.web'));
jest.mock('@/platform/position', () => jest.requireActual('@/platform/position.web'));
jest.mock('@/platform/readFromTop', () => ({ readFromTop: () => undefined }));
jest.mock('@/platform/smsCode', () => jest.requireActual('@/platform/smsCode.web'));
jest.mock('@/platform/DatePicker', () => jest.requireActual('@/platform/DatePicker.web'));
jest.mock('@/platform/PdfView', () => jest.requireActual('@/platform/PdfView.web'));
jest.mock('@/platform/WebPage', () => jest.requireActual('@/platform/WebPage.web'));
// A phone without bars.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock('@/platform/storage', () => {
  const kept = new Map();
  return {
    vault: {
      getString: (key) => kept.get(key),
      set: (key, value) => void kept.set(key, value),
      remove: (key) => void kept.delete(key),
      keys: () => [...kept.keys()],
    },
  };
});
