import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { isGone, isMade } from './notices';

jest.mock('@/api/appNotification');

const refused = { message: 'Request failed', response: { status: 400, data: { message: 'Not this one' } } } as never;

const wrong = 'Something went wrong';

test.each([
  ['stands once the server says so', reply(null), false, true, undefined],
  ['stands if only its answer was lost', undefined, true, true, undefined],
  ['stands if it was refused because it is there', refused, true, true, undefined],
  ['is refused in the words of the server', refused, false, false, 'Not this one'],
  ['has lost its line', { message: 'Network Error' }, false, false, 'Network Error'],
  [
    'meets a server that fails',
    { message: 'Status 500', response: { status: 500, statusText: '' } },
    false,
    false,
    wrong,
  ],
  ['may be tried again', undefined, false, false, wrong],
])('a change %s', async (_, answer, isThere, made, title) => {
  jest.clearAllMocks();
  expect(await isMade(answer, async () => isThere)).toBe(made);
  expect(jest.mocked(appNotification).mock.calls.map(([, text]) => text)).toEqual(title ? [title] : []);
});

test('a change whose outcome can’t be loaded is shown as a failure', async () => {
  expect(await isMade(refused, () => Promise.reject(new Error()))).toBe(false);
  expect(appNotification).toHaveBeenLastCalledWith('error', 'Not this one');
});

test('only a list can show that something is gone from it', () => {
  const lists = [[2], [], [1, 2], null, undefined];
  expect(lists.map((list) => isGone(list, (each) => each === 1))).toEqual([true, true, false, false, false]);
});
