require('react-native-gesture-handler/jestSetup');
// react-native-mmkv brings its own in-memory twin for tests; only its native loader has to be absent.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
