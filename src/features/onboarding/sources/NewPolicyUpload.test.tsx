/*
 * Runs the upload page in a navigation stack with the real store, while the Google sign-in and
 * three server calls are mocked. The tests check which requests go out, how Gmail recovers from
 * each kind of failure, that a source left behind can't navigate any more, and how the page is
 * left. Each test sets its replies before it presses a button by its visible name, then looks at
 * the open routes. Promises that a test resolves by hand stand for slow answers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { callSaveGmailAuthApi, policyUploadReCalling, SaveOnboardData } from '@/api';
import { reply } from '@/api/testReply';
import { navigationRef } from '@/navigation/navigation';
import { gmailSignIn } from '@/platform/gmailSignIn';
import { action, store } from '@/store';
import { resetStore } from '@/store/actions';
import { openRoutes, openStack } from '@/ui/testStack';
import { NewPolicyUpload } from './NewPolicyUpload';

jest.mock('@/platform/gmailSignIn');
jest.mock('@/api/appNotification');
// The rest of the module stays real, so the store's own requests run through to these three mocks.
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  callSaveGmailAuthApi: jest.fn(),
  policyUploadReCalling: jest.fn(),
  SaveOnboardData: jest.fn(),
}));

const saveGmail = jest.mocked(callSaveGmailAuthApi);
const signIn = jest.mocked(gmailSignIn);

/**
 * The page under test is the one screen with a component here; the other routes are places to land
 * on.
 */
const start = () =>
  openStack({ NewPolicyUpload, OnboardSuccess: undefined, Dashboard: undefined, AddPolicy: undefined }, [
    { name: 'NewPolicyUpload' },
  ]);
// A handler's promise must not be waited for: it may end later in the test.
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetStore();
  jest
    .mocked(policyUploadReCalling)
    .mockResolvedValue(reply({ primaryButtonTitle: 'Connect Gmail', primaryButtonSource: 'Gmail' }));
  // `clearAllMocks` forgets calls but keeps implementations. The reset also drops one-time replies
  // that an earlier test left unused.
  signIn.mockReset().mockResolvedValue({ serverAuthCode: 'code', user: { email: 'asha@mail.in' } });
  saveGmail.mockReset().mockResolvedValue(reply('OAuth credentials saved successfully!!'));
});
afterEach(() => jest.useRealTimers());

test('offers what fits the answers, which on another phone come with the sign-in', async () => {
  store.dispatch(action.authAction.stateChange({ policySources: ['PDF'] }));
  await start();
  expect(policyUploadReCalling).toHaveBeenCalledWith({ sourceList: ['PDF'] });
});

test('Gmail can be tried again after every way in which it ends, and runs once at a time', async () => {
  await start();
  // The three rounds end differently: the sign-in rejects, the save rejects, and the server
  // answers with other words.
  signIn.mockRejectedValueOnce(new Error('cancelled'));
  await press('Connect Gmail');
  saveGmail.mockRejectedValueOnce({ message: 'Network Error' });
  await press('Connect Gmail');
  // One exclamation mark fewer than the text the page compares with, so this counts as a refusal
  // and opens the "How to resolve" sheet.
  saveGmail.mockResolvedValueOnce(reply('OAuth credentials saved successfully!'));
  await press('Connect Gmail');
  expect(openRoutes()).toEqual(['NewPolicyUpload']);

  let finish = () => {};
  // Holds the fourth sign-in open until `finish` is called, so that a press can fall in the middle
  // of it.
  signIn.mockReturnValueOnce(
    new Promise((resolve) => (finish = () => resolve({ serverAuthCode: 'b', user: { email: 'b@mail.in' } }))),
  );
  await press('Retry again');
  expect(screen.queryByText('How to resolve')).toBeNull();
  await press('Connect Gmail');
  // Three failed rounds and the retry make 4; the press during the retry adds none.
  expect(signIn).toHaveBeenCalledTimes(4);
  await act(async () => finish());
  expect(saveGmail).toHaveBeenLastCalledWith({
    emailId: 'b@mail.in',
    oAuthService: 'GOOGLE',
    authorizationCode: 'b',
    tokenDetails: null,
  });
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'OnboardSuccess', params: { syncType: 'gmail' } });
});

test('the late answer of one source leaves the sheet of another alone', async () => {
  jest.mocked(policyUploadReCalling).mockResolvedValue(
    reply({
      primaryButtonTitle: 'Connect Gmail',
      primaryButtonSource: 'Gmail',
      secondaryButtonTitle: 'Connect DigiLocker',
      secondaryButtonSource: 'Digilocker',
    }),
  );
  // The Gmail save stays open while DigiLocker is started, and then succeeds late.
  let finish = () => {};
  saveGmail.mockReturnValueOnce(
    new Promise((resolve) => (finish = () => resolve(reply('OAuth credentials saved successfully!!')))),
  );
  await start();
  await press('Connect Gmail');
  await press('Connect DigiLocker');
  await act(async () => finish());
  // Starting DigiLocker has released Gmail, so its success must not open `OnboardSuccess`.
  expect(openRoutes()).toEqual(['NewPolicyUpload']);
});

test('a manual entry that was left does not bring a later one back into the sign-up', async () => {
  jest
    .mocked(policyUploadReCalling)
    .mockResolvedValue(reply({ primaryButtonTitle: 'Enter manually', primaryButtonSource: 'Manual Entry' }));
  await start();
  const isSignUp = () => store.getState().authState.onboardingPro;
  await press('Enter manually');
  expect([openRoutes()?.at(-1), isSignUp()]).toEqual(['AddPolicy', true]);
  // Going back gives the page focus again, which is what clears the flag.
  await act(async () => navigationRef.goBack());
  expect([openRoutes()?.at(-1), isSignUp()]).toEqual(['NewPolicyUpload', false]);
});

test('without its texts the page still leads on, once the server has saved that', async () => {
  // An answer without data leaves the page with no content, yet its fixed buttons must still work.
  jest.mocked(policyUploadReCalling).mockResolvedValue({ message: 'Network Error' } as never);
  store.dispatch(action.authAction.stateChange({ userDetails: { mobileNumber: '9876543210' } }));
  await start();
  expect(screen.getByRole('button', { name: 'Retry' })).toBeTruthy();
  // The first save is answered with status 0 and keeps the user here; the second one succeeds and
  // leads to the Dashboard.
  jest.mocked(SaveOnboardData).mockResolvedValueOnce(reply(null, 0)).mockResolvedValueOnce(reply(null));
  await press('I’ll do this later');
  expect(openRoutes()).toEqual(['NewPolicyUpload']);
  await press('I’ll do this later');
  expect(openRoutes()).toEqual(['Dashboard']);
  expect(SaveOnboardData).toHaveBeenLastCalledWith({
    mobileNumber: '9876543210',
    dropPage: 'HotLeads_Page',
    question: null,
    answers: null,
  });
});
