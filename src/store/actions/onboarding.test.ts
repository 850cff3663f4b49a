import { callGetOnboardingLatestStatusApi, callUpdateOnboardSkipApi } from '@/api';
import { store } from '..';
import { authAction } from '../slices/auth';
import { asyncGetOnboardingLatestStatusAction, asyncUpdateSkipsAction } from './onboarding';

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

  await status(null);
  expect(auth()).toMatchObject({ nextPage: 'HomePage', policyCount: [3], userDetails });

  jest.mocked(callGetOnboardingLatestStatusApi).mockRejectedValueOnce({ message: 'no' });
  await expect(asyncGetOnboardingLatestStatusAction()).rejects.toBeDefined();
  expect(auth()).toMatchObject({ nextPage: 'Onboarding_3_Carsousel', userDetails });
});

test('a step counts as skipped only once the server knows', async () => {
  jest.mocked(callUpdateOnboardSkipApi).mockRejectedValueOnce({ message: 'no' });
  await expect(asyncUpdateSkipsAction({ gmailSkipped: true })).rejects.toBeDefined();
  expect(auth().gmailSkipped).toBe(false);
  jest.mocked(callUpdateOnboardSkipApi).mockResolvedValueOnce({ status: 200, data: {} } as never);
  await asyncUpdateSkipsAction({ gmailSkipped: true });
  expect(auth().gmailSkipped).toBe(true);
});
