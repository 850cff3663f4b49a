import { callGetOnboardingLatestStatusApi, callUpdateOnboardSkipApi } from '@/api';
import { askToSignIn } from '@/api/connection';
import { openHome } from '@/navigation/navigation';
import { store } from '..';
import { authAction } from '../slices/auth';
import { asyncGetOnboardingLatestStatusAction, asyncUpdateSkipsAction } from './onboarding';

jest.mock('@/api/connection');
jest.mock('@/navigation/navigation');
jest.mock('@/api', () => ({ callGetOnboardingLatestStatusApi: jest.fn(), callUpdateOnboardSkipApi: jest.fn() }));

const auth = () => store.getState().authState;
const status = (data: unknown) => {
  jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValueOnce({ status: 200, data: { data } } as never);
  return asyncGetOnboardingLatestStatusAction();
};

test('the onboarding status changes only its own fields of the user’s data', async () => {
  store.dispatch(authAction.setUserDetails({ fullName: 'Asha' }));
  await status({ resumePage: 'Profile_Question', policyCount: [3], wellnessEnabled: true, visitSsoUrl: 'https://w' });
  const userDetails = { fullName: 'Asha', wellnessEnabled: true, visitSsoUrl: 'https://w' };
  expect(auth()).toMatchObject({ nextPage: 'Profile_Question', policyCount: [3], userDetails });

  const fail = async () => {
    jest.mocked(callGetOnboardingLatestStatusApi).mockRejectedValueOnce({ message: 'no' });
    await expect(asyncGetOnboardingLatestStatusAction()).rejects.toBeDefined();
  };
  await fail();
  expect(auth()).toMatchObject({ nextPage: 'Onboarding_3_Carsousel', userDetails });

  await status(null);
  await fail();
  expect(auth()).toMatchObject({ nextPage: 'HomePage', policyCount: [3], userDetails });
});

test.each([
  // What this phone knew, what the server says, whether there is a record of the account here; what follows.
  ['Q3_Document_Source', 'Profile_Question', false, 'nothing'],
  ['Profile_Question', 'SyncSource_Page', false, 'sign-in'],
  ['Q1_Type_of_Insurance', 'HomePage', false, 'sign-in'],
  // Even the sign-in has brought no record.
  ['HomePage', 'HomePage', false, 'nothing'],
  ['Home', undefined, false, 'nothing'],
  ['Profile_Question', 'SyncSource_Page', true, 'nothing'],
  ['RiskAnalyser_Q2', 'HomePage', true, 'home'],
  ['Home', 'HomePage', true, 'nothing'],
])('another phone has gone on from %s to %s, with a record here: %s; then %s opens', async (...given) => {
  const [nextPage, resumePage, hasRecord, expected] = given;
  jest.clearAllMocks();
  store.dispatch(authAction.stateChange({ nextPage, userDetails: hasRecord ? { userToken: 'u' } : {} }));
  await status({ resumePage });
  expect(askToSignIn).toHaveBeenCalledTimes(expected === 'sign-in' ? 1 : 0);
  expect(openHome).toHaveBeenCalledTimes(expected === 'home' ? 1 : 0);
});

test('a step counts as skipped only once the server knows', async () => {
  jest.mocked(callUpdateOnboardSkipApi).mockRejectedValueOnce({ message: 'no' });
  await expect(asyncUpdateSkipsAction({ gmailSkipped: true })).rejects.toBeDefined();
  expect(auth().gmailSkipped).toBe(false);
  jest.mocked(callUpdateOnboardSkipApi).mockResolvedValueOnce({ status: 200, data: {} } as never);
  await asyncUpdateSkipsAction({ gmailSkipped: true });
  expect(auth().gmailSkipped).toBe(true);
});
