import { authenticateOtpDetails, callGetOnboardingLatestStatusApi, createUserDetails } from '@/api';
import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { sameSession } from '@/common/session';
import { vault } from '@/platform/storage';
import { store } from '..';
import { authAction, authenticateOtpValue, createUserValue, userSignout } from './auth';
import { paymentHandlerAction } from './bills';
import { familyDataSlice } from './family';
import { saveOnboardDetailsActions } from './onboarding';

jest.mock('@/api', () => ({
  authenticateOtpDetails: jest.fn(),
  callGetOnboardingLatestStatusApi: jest.fn(),
  createUserDetails: jest.fn(),
}));
jest.mock('@/api/appNotification', () => ({ appNotification: jest.fn() }));

const auth = () => store.getState().authState;
const signIn = () => store.dispatch(authenticateOtpValue({ mobileNumber: '9', otp: '123456' }));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(userSignout());
  jest.mocked(authenticateOtpDetails).mockResolvedValue(reply({ authToken: 'token', userDetails: { userToken: 'u' } }));
  jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValue(reply({ resumePage: 'Profile_Question' }));
});

describe('signing in', () => {
  test('unlocks the app, stores the tokens and names the page to open in one change', async () => {
    const seen: unknown[] = [];
    const stop = store.subscribe(() => seen.push([auth().authToken, auth().nextPage, auth().phoneLoginAccess]));
    await signIn();
    stop();
    expect(seen).toEqual([
      ['', '', false],
      ['', 'Home', false],
      ['token', 'Profile_Question', true],
    ]);
    expect(auth()).toMatchObject({ userDetails: { userToken: 'u' }, obNivoraFlow: false });
  });

  test.each([true, false])('ends the session of an earlier user: with a page to resume at, %s', async (has) => {
    store.dispatch(authAction.stateChange({ authToken: 'old', userDetails: { fullName: 'Ananya' } }));
    store.dispatch(familyDataSlice.actions.fetchFamilyDataSuccess([] as never));
    const isCurrent = sameSession();
    if (!has) jest.mocked(callGetOnboardingLatestStatusApi).mockRejectedValue({ message: 'no' });
    await signIn().catch(() => undefined);
    expect(isCurrent()).toBe(false);
    expect(store.getState().familyData.data).toBeNull();
    expect(auth()).toMatchObject(
      has ? { authToken: 'token', mobileNumber: '9' } : { authToken: '', userDetails: null },
    );
  });

  test('begins with an empty store, also after a sign-in that was lost', async () => {
    store.dispatch(authAction.stateChange({ appUpdateOpen: true }));
    store.dispatch(familyDataSlice.actions.fetchFamilyDataSuccess([] as never));
    await signIn();
    expect(store.getState().familyData.data).toBeNull();
    expect(auth()).toMatchObject({ authToken: 'token', appUpdateOpen: true });
  });

  test.each([
    ['Q3_Document_Source', ['NA'], 'Profile_Question'],
    ['Q3_Document_Source', ['Health'], 'Q3_Document_Source'],
    ['HomePage', ['NA'], 'HomePage'],
  ])('resumes from %s with the policies %j at %s', async (resumePage, insuranceCategories, expected) => {
    jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValue(reply({ resumePage, insuranceCategories }));
    await signIn();
    expect(auth().nextPage).toBe(expected);
  });

  test('says nothing of a program after a reply without its data', async () => {
    jest.mocked(authenticateOtpDetails).mockResolvedValue(reply(undefined) as never);
    await expect(signIn()).rejects.toEqual({ message: 'Something went wrong' });
  });

  test('leads to the home without a page to resume at', async () => {
    jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValue(reply(undefined));
    await signIn();
    expect(auth()).toMatchObject({ authToken: 'token', nextPage: 'HomePage' });
  });

  test.each([authenticateOtpDetails, callGetOnboardingLatestStatusApi])(
    'stores nothing unless both replies came',
    async (call) => {
      const failure = { message: 'no' };
      jest.mocked(call as jest.Mock).mockRejectedValue(failure);
      await expect(signIn()).rejects.toBe(failure);
      expect(auth()).toMatchObject({ authToken: '', nextPage: '' });
    },
  );
});

test('an unfinished sign-up and a payment without a result come back only for the same person', async () => {
  const answers = () => store.getState().saveOnboardDetails.data;
  const paid = () => Object.keys(store.getState().paymentHandlerState.checkouts);
  const checkouts = { bill: { openedAt: 1, checkout: {} } } as never;
  jest.mocked(authenticateOtpDetails).mockResolvedValue(reply({ authToken: 'token', userDetails: {} }));
  await signIn();
  store.dispatch(saveOnboardDetailsActions.giveAnswer({ policySources: ['PDF'] }));
  store.dispatch(paymentHandlerAction.stateChange({ checkouts }));
  for (const [mobileNumber, offered] of [
    ['8', null],
    ['9', { policySources: ['PDF'] }],
  ] as const) {
    store.dispatch(userSignout());
    expect([answers(), paid()]).toEqual([null, []]);
    await store.dispatch(authenticateOtpValue({ mobileNumber, otp: '123456' }));
    expect([answers(), paid()]).toEqual([offered, offered ? ['bill'] : []]);
  }
});

test('a new user replaces the record, a refused one leaves it', async () => {
  store.dispatch(authAction.setUserDetails({ wellnessEnabled: true }));
  const user = { mobileNumber: '9', fullName: 'Asha' };
  jest.mocked(createUserDetails).mockResolvedValueOnce({ message: 'x' } as never);
  await store.dispatch(createUserValue(user));
  expect(auth().userDetails).toEqual({ wellnessEnabled: true });
  expect(appNotification).toHaveBeenCalledWith('error', 'x');

  jest.mocked(createUserDetails).mockResolvedValueOnce(reply(user));
  await store.dispatch(createUserValue(user));
  expect(auth().userDetails).toEqual(user);
});

test('a logout leaves nothing of the session, neither in the store nor on the phone', async () => {
  jest.useFakeTimers();
  await signIn();
  await jest.advanceTimersByTimeAsync(1000);
  expect(vault.getString('root.authState')).toContain('token');
  // This change still waits to be saved.
  store.dispatch(authAction.setMobileNumber('9876543210'));
  store.dispatch(userSignout());
  await jest.advanceTimersByTimeAsync(1000);
  expect(vault.keys()).toEqual([]);
  expect(auth()).toMatchObject({ authToken: '', mobileNumber: '', userDetails: null, phoneLoginAccess: false });
  jest.useRealTimers();
});
