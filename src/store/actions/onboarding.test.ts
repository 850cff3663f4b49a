import { callGetOnboardingLatestStatusApi, callUpdateOnboardSkipApi } from '@/api';
import { askToSignIn } from '@/api/connection';
import { openHome } from '@/navigation/navigation';
import { store } from '..';
import { authAction } from '../slices/auth';
import { asyncGetOnboardingLatestStatusAction, asyncUpdateSkipsAction, checkSignUp } from './onboarding';

jest.mock('@/api/connection');
jest.mock('@/navigation/navigation');
jest.mock('@/api', () => ({ callGetOnboardingLatestStatusApi: jest.fn(), callUpdateOnboardSkipApi: jest.fn() }));

const auth = () => store.getState().authState;
const status = (data: unknown, ask: () => Promise<unknown> = asyncGetOnboardingLatestStatusAction) => {
  jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValueOnce({ status: 200, data: { data } } as never);
  return ask();
};

test('the onboarding status changes only its own fields of the user’s data', async () => {
  store.dispatch(authAction.setUserDetails({ fullName: 'Asha' }));
  await status({ resumePage: 'Profile_Question', policyCount: [3], wellnessEnabled: true, visitSsoUrl: 'https://w' });
  const userDetails = { fullName: 'Asha', wellnessEnabled: true, visitSsoUrl: 'https://w' };
  expect(auth()).toMatchObject({ nextPage: 'Profile_Question', policyCount: [3], userDetails });

  await status(null);
  expect(auth()).toMatchObject({ nextPage: 'HomePage', policyCount: [3], userDetails });

  jest.mocked(callGetOnboardingLatestStatusApi).mockRejectedValueOnce({ message: 'no' });
  await expect(asyncGetOnboardingLatestStatusAction()).rejects.toBeDefined();
  expect(auth()).toMatchObject({ nextPage: 'Onboarding_3_Carsousel', userDetails });
});

test('an account that another phone has created needs a new sign-in, and a finished sign-up leads to the home', async () => {
  store.dispatch(authAction.setUserDetails({ fullName: 'Asha' }));
  for (const resumePage of ['Profile_Question', 'a page of a later version']) await status({ resumePage });
  expect(askToSignIn).not.toHaveBeenCalled();
  for (const ask of [asyncGetOnboardingLatestStatusAction, checkSignUp]) await status({ resumePage: 'HomePage' }, ask);
  expect(askToSignIn).toHaveBeenCalledTimes(2);

  store.dispatch(authAction.setUserDetails({ userToken: 'u' }));
  await status({ resumePage: 'SyncSource_Page' }, checkSignUp);
  expect(openHome).not.toHaveBeenCalled();
  await status({ resumePage: 'HomePage' }, checkSignUp);
  expect(openHome).toHaveBeenCalledTimes(1);
});

test('a step counts as skipped only once the server knows', async () => {
  jest.mocked(callUpdateOnboardSkipApi).mockRejectedValueOnce({ message: 'no' });
  await expect(asyncUpdateSkipsAction({ gmailSkipped: true })).rejects.toBeDefined();
  expect(auth().gmailSkipped).toBe(false);
  jest.mocked(callUpdateOnboardSkipApi).mockResolvedValueOnce({ status: 200, data: {} } as never);
  await asyncUpdateSkipsAction({ gmailSkipped: true });
  expect(auth().gmailSkipped).toBe(true);
});
