import { getSosHomeDetails } from '@/api';
import { appNotification } from '@/api/appNotification';
import { navigate, navigationRef } from '@/navigation/navigation';
import { action, store } from '..';
import { handleSOSClick } from './sos';

jest.mock('@/api', () => ({ getSosHomeDetails: jest.fn() }));
jest.mock('@/api/appNotification', () => ({ appNotification: jest.fn() }));
jest.mock('@/navigation/navigation', () => ({
  navigate: jest.fn(),
  navigationRef: { getCurrentRoute: jest.fn(() => ({ key: 'home' })) },
}));

const answer = (reply: object) => jest.mocked(getSosHomeDetails).mockResolvedValue(reply as never);
const record = () => store.getState().sosHomePageState.sosHomePageDetails;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(action.sosHomeAction.reset());
});

test.each([
  [{}, 'SosLanding'],
  [{ sosIsSkip: true }, 'SosLanding'],
  [{ sosContactsAdded: true }, 'SosHomeScreen'],
  [{ paymentDone: true }, 'SetupSOS'],
  [{ paymentDone: true, sosIsSkip: true }, 'SosHomeScreen'],
  [{ paymentDone: true, sosContactsAdded: true }, 'SosHomeScreen'],
])('%j opens %s', async (data, screen) => {
  answer({ status: 200, data: { status: true, data } });
  await handleSOSClick();
  expect(navigate).toHaveBeenCalledWith('SosNavigator', { screen });
  expect(record()).toEqual(data);
});

test.each([
  ['no network', { message: 'Network Error' }],
  ['a refusal', { message: 'x', response: { status: 500, statusText: 'Broken' } }],
  ['a reply that says no', { status: 200, data: { status: false, data: null } }],
])('%s is told, and the contacts stay', async (_, reply) => {
  const held = { familyDoctorDetails: [{ name: 'Dr Rao', mobileNumber: '9' }] };
  store.dispatch(action.sosHomeAction.sosHomePageData(held));
  answer(reply);
  await handleSOSClick();
  expect(record()).toBe(held);
  expect(appNotification).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

test('contacts that the phone holds are opened at once', async () => {
  const held = { paymentDone: true, sosContactsAdded: true };
  store.dispatch(action.sosHomeAction.sosHomePageData(held));
  jest.mocked(getSosHomeDetails).mockReturnValue(new Promise(() => undefined));
  expect(await handleSOSClick()).toBe(held);
  expect(navigate).toHaveBeenCalledWith('SosNavigator', { screen: 'SosHomeScreen' });
});

test('a user who went elsewhere meanwhile stays there', async () => {
  answer({ status: 200, data: { status: true, data: {} } });
  const pressed = handleSOSClick();
  jest.mocked(navigationRef.getCurrentRoute).mockReturnValue({ key: 'profile' } as never);
  await pressed;
  expect(navigate).not.toHaveBeenCalled();
});
