import { getSosHomeDetails } from '@/api';
import { appNotification } from '@/api/appNotification';
import { action, store } from '..';
import { findSosScreen } from './sos';

jest.mock('@/api', () => ({ getSosHomeDetails: jest.fn() }));
jest.mock('@/api/appNotification', () => ({ appNotification: jest.fn() }));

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
])('%j leads to %s', async (data, screen) => {
  answer({ status: 200, data: { status: true, data } });
  expect(await findSosScreen()).toEqual({ screen, details: data });
  expect(record()).toEqual(data);
});

test.each([
  ['no network', { message: 'Network Error' }],
  ['a refusal', { message: 'x', response: { status: 500, statusText: 'Broken' } }],
  ['a reply that says no', { status: 200, data: { status: false, data: null } }],
  ['a reply that lacks all contacts', { status: 200, data: { status: true, data: { sosContactsAdded: true } } }],
])('%s shows a message, and the contacts stay', async (_, reply) => {
  const held = { familyDoctorDetails: [{ name: 'Dr Rao', mobileNumber: '9' }] };
  store.dispatch(action.sosHomeAction.sosHomePageData(held));
  answer(reply);
  expect(await findSosScreen()).toBeUndefined();
  expect(record()).toBe(held);
  expect(appNotification).toHaveBeenCalledTimes(1);
});

test('contacts that the phone holds decide at once', async () => {
  const held = { paymentDone: true, sosContactsAdded: true };
  store.dispatch(action.sosHomeAction.sosHomePageData(held));
  jest.mocked(getSosHomeDetails).mockReturnValue(new Promise(() => undefined));
  expect(await findSosScreen()).toEqual({ screen: 'SosHomeScreen', details: held });
});
