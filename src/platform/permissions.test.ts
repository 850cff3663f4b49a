import { check, requestMultiple } from 'react-native-permissions';
import { permissions } from './permissions';

jest.unmock('./permissions');
jest.mock('./platformName', () => ({ platformName: () => 'android' }));
jest.mock('react-native-permissions', () => ({ check: jest.fn(), requestMultiple: jest.fn() }));

const EXACT = 'android.permission.ACCESS_FINE_LOCATION';
const ROUGH = 'android.permission.ACCESS_COARSE_LOCATION';

test('on Android an approximate position is none, and may be asked for again', async () => {
  const held: Record<string, string> = { [EXACT]: 'denied', [ROUGH]: 'granted' };
  jest.mocked(check).mockImplementation(async (name) => held[name] as never);
  jest.mocked(requestMultiple).mockImplementation(async () => held as never);
  await expect(permissions.check('location')).resolves.toBe('denied');
  await expect(permissions.request('location')).resolves.toBe('denied');
  // Both in one question, or the phone asks nothing.
  expect(requestMultiple).toHaveBeenCalledWith([EXACT, ROUGH]);

  held[EXACT] = 'granted';
  await expect(permissions.request('location')).resolves.toBe('granted');
  await expect(permissions.check('location')).resolves.toBe('granted');
});
