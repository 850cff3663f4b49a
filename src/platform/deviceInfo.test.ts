import Constants from 'expo-constants';
import { getIpAddressAsync } from 'expo-network';
import { deviceInfo } from './deviceInfo';

const mockList = jest.fn();
jest.mock('expo-network', () => ({ getIpAddressAsync: jest.fn() }));
jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  requireOptionalNativeModule: () => ({ list: () => mockList() }),
}));

const wifi = jest.mocked(getIpAddressAsync);

test.each([
  ['Wi-Fi', async () => '192.168.1.7', ['10.20.30.40'], '192.168.1.7'],
  ['mobile data', async () => '0.0.0.0', ['fe80::1', '2401:4900::7', '10.20.30.40'], '10.20.30.40'],
  ['mobile data of the new kind alone', async () => '0.0.0.0', ['fe80::1', '2401:4900::7'], '2401:4900::7'],
  ['no network', async () => '0.0.0.0', ['169.254.3.3'], ''],
  ['a phone that fails', () => Promise.reject(new Error('no interfaces')), undefined, ''],
])('a payment sends the address that the phone has: %s', async (_, onWifi, others, expected) => {
  wifi.mockImplementationOnce(onWifi);
  mockList.mockImplementation(() => (others ? Promise.resolve(others) : Promise.reject(new Error('denied'))));
  await expect(deviceInfo.ipAddress()).resolves.toBe(expected);
});

test('the user agent is that of the phone’s web pages, or nothing', async () => {
  const ask = jest.spyOn(Constants, 'getWebViewUserAgentAsync');
  ask.mockResolvedValueOnce('Mozilla/5.0 (Linux; Android 14)');
  await expect(deviceInfo.userAgent()).resolves.toBe('Mozilla/5.0 (Linux; Android 14)');
  ask.mockRejectedValueOnce(new Error('no web view'));
  await expect(deviceInfo.userAgent()).resolves.toBe('');
});
