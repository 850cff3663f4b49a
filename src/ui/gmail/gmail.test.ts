/*
 * Tests the Gmail connection and its hook with the sign-in, the analytics and the save call
 * mocked. Both network steps succeed by default, and a test overrides one of them for a single
 * call. The order of the logged events is part of what is checked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { callSaveGmailAuthApi } from '@/api';
import { reply } from '@/api/testReply';
import { callTrackEvent } from '@/platform/analytics';
import { gmailSignIn } from '@/platform/gmailSignIn';
import { resetStore } from '@/store/actions';
import { connectGmail } from './connectGmail';
import { useGmailConnect } from './useGmailConnect';

jest.mock('@/platform/gmailSignIn');
jest.mock('@/platform/analytics', () => ({ callTrackEvent: jest.fn() }));
// The rest of the API module stays real.
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), callSaveGmailAuthApi: jest.fn() }));

const save = jest.mocked(callSaveGmailAuthApi);
const signIn = jest.mocked(gmailSignIn);
const events = () => jest.mocked(callTrackEvent).mock.calls;
const account = { serverAuthCode: 'code', user: { email: 'asha@mail.in' } };

// `mockReset` also drops one-time results that a test queued but didn't use up, which
// `clearAllMocks` leaves in place.
beforeEach(() => {
  jest.clearAllMocks();
  signIn.mockReset().mockResolvedValue(account);
  save.mockReset().mockResolvedValue(reply('saved'));
});

test('each step is logged, and a failed save counts as a refusal although the access was given', async () => {
  save.mockRejectedValueOnce({ message: 'Network Error' });
  await expect(connectGmail({ accountName: 'a@b.in', motorVehicleId: 7, eventPrefix: 'Onboarding_' })).rejects.toEqual({
    message: 'Network Error',
  });
  expect(signIn).toHaveBeenCalledWith('a@b.in');
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ emailId: 'asha@mail.in', motorVehicleId: 7 }));
  // "Allow" is logged before the save and "Deny" in the catch, so a failed save leaves both.
  expect(events()).toEqual([
    ['Onboarding_Gmail_sync_initiated', undefined],
    ['Onboarding_Gmail_access_status', { Gmail_id: 'asha@mail.in', Status: 'Allow' }],
    ['Onboarding_Gmail_access_status', { Status: 'Deny' }],
  ]);
  // Without a prefix nothing is logged, so the count stays at three.
  await expect(connectGmail({})).resolves.toMatchObject({ email: 'asha@mail.in' });
  expect(events()).toHaveLength(3);
});

test('an account that is chosen after a logout is not sent', async () => {
  // The call runs up to its first `await` at once. The session is therefore noted before
  // `resetStore` ends it, and compared afterwards.
  const connecting = connectGmail({});
  resetStore();
  await expect(connecting).rejects.toThrow();
  expect(save).not.toHaveBeenCalled();
});

test('a forgotten attempt ends without a message, and the next attempt counts', async () => {
  const ends = { onConnected: jest.fn(), onRefused: jest.fn() };
  const { result } = renderHook(() => useGmailConnect({ ...ends, eventPrefix: '', isSaved: () => false }));
  // Holds the place until the promise below hands over its `resolve`.
  let finish = (_: typeof account) => {};
  signIn.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  act(() => void result.current.connect());
  act(() => void result.current.connect());
  // The second press starts no sign-in but is still logged: one sign-in, two events.
  expect([signIn.mock.calls.length, events().length, result.current.isConnecting]).toEqual([1, 2, true]);
  act(() => result.current.release());
  await act(async () => finish(account));
  // The sign-in of the released attempt succeeded late, and neither callback heard of it.
  expect([ends.onRefused, ends.onConnected].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  await act(async () => void result.current.connect());
  // This attempt uses the default results. `isSaved` turns the reply down, hence one refusal.
  expect([ends.onRefused, ends.onConnected].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});
