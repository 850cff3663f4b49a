import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { connectGmailSignIn, gmailSignIn } from './gmailSignIn';

jest.unmock('./googleSignIn');
jest.mock('@react-native-google-signin/google-signin', () => ({
  statusCodes: { SIGN_IN_CANCELLED: '1', IN_PROGRESS: '2', PLAY_SERVICES_NOT_AVAILABLE: '3' },
  GoogleSignin: {
    configure: jest.fn(),
    hasPreviousSignIn: jest.fn(() => true),
    signOut: jest.fn(async () => null),
    hasPlayServices: jest.fn(async () => true),
    signIn: jest.fn(),
  },
}));

const google = jest.mocked(GoogleSignin);
const notify = jest.fn();
connectGmailSignIn(notify);
beforeEach(() => notify.mockClear());

test('a signed-in user chooses anew, with the account that was asked for offered first', async () => {
  const account = { serverAuthCode: 'code', user: { email: 'a@b.example' } };
  google.signIn.mockResolvedValueOnce({ type: 'success', data: account } as never);
  await expect(gmailSignIn('a@b.example')).resolves.toEqual(account);
  expect(google.signOut.mock.invocationCallOrder[0]).toBeLessThan(google.signIn.mock.invocationCallOrder[0]!);
  expect(google.configure).toHaveBeenCalledWith(
    expect.objectContaining({ accountName: 'a@b.example', offlineAccess: true }),
  );
  expect(google.signIn).toHaveBeenCalledWith({ loginHint: 'a@b.example' });
});

test('a closed account chooser is a failure without a message', async () => {
  google.signIn.mockResolvedValueOnce({ type: 'cancelled', data: null });
  await expect(gmailSignIn()).rejects.toMatchObject({ reason: 'cancelled' });
  expect(notify).not.toHaveBeenCalled();
});

test.each([
  [{ code: statusCodes.SIGN_IN_CANCELLED }, undefined],
  [{ code: statusCodes.IN_PROGRESS }, ['error', 'Signin in Progress', 'Please wait for some moments']],
  [{ code: statusCodes.PLAY_SERVICES_NOT_AVAILABLE }, ['error', 'Signin Error', 'Something went wrong']],
  [{ message: 'x INVALID_ACCOUNT' }, ['error', 'Signin Error', 'The specified account does not exist.']],
  [undefined, ['error', 'Signin Error', 'Something went wrong']],
])('the failure %p is shown and passed on', async (failure, notice) => {
  google.signIn.mockRejectedValueOnce(failure);
  await expect(gmailSignIn()).rejects.toBeInstanceOf(Error);
  expect(notify.mock.calls).toEqual(notice ? [notice] : []);
});
