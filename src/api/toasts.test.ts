import { appNotification, coverNotifications, hideNotification, notifications } from './appNotification';
import { errorHandler } from './errorHandler';

const shown = jest.fn();
notifications.on((notification) => shown(notification?.text1));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

const refused = (body: object | null, status = 400, statusText = 'Bad Request') => ({
  response: { status, statusText, data: body },
  code: status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE',
  message: 'Request failed',
});

test.each([
  ['the text in data', refused({ message: 'body', data: 'text' }), 'text'],
  ['an empty text in data', refused({ message: 'body', data: '' }), ''],
  ['responseMessage first', refused({ message: 'body', data: { message: 'b', responseMessage: 'a' } }), 'a'],
  ['message of data', refused({ message: 'body', data: { message: 'b' } }), 'b'],
  ['message of the body', refused({ message: 'body', data: null }), 'body'],
  ['the status text', refused(null), 'Bad Request'],
  ['the failure itself', refused(null, 400, ''), 'Request failed'],
  ['a server that fails', refused({ message: 'body' }, 503), 'Network Error'],
  ['no connection', { code: 'ERR_NETWORK', message: 'Network Error' }, 'Network Error'],
  ['a time-out', { code: 'ECONNABORTED', message: 'timeout of 120000ms exceeded' }, 'Something went wrong'],
  ['a wrong password at sign-in', refused({ message: 'Invalid Mobile Number or OTP' }), undefined],
  ['a sign-in that has run out', refused({ message: 'Status 401' }, 401), 'Please sign in again'],
  ['one that the server has ended', refused({ message: 'Status 403' }, 403), 'Please sign in again'],
])('the toast shows %s', (_, error, text) => {
  errorHandler(error);
  expect(shown.mock.calls).toEqual(text === undefined ? [] : [[text]]);
});

test('of what nobody has asked for, the toast shows only a cut line, and only if nothing else stands there', () => {
  errorHandler({ code: 'ECONNABORTED', message: 'timeout of 120000ms exceeded' }, { isUnasked: true });
  expect(shown).not.toHaveBeenCalled();
  const cut = { code: 'ERR_NETWORK', message: 'Network Error' };
  errorHandler(cut, { isUnasked: true });
  expect(shown).toHaveBeenCalledWith('Network Error');

  appNotification('success', 'done');
  errorHandler(cut, { isUnasked: true });
  expect(shown).toHaveBeenLastCalledWith('done');
  errorHandler(cut);
  expect(shown).toHaveBeenLastCalledWith('Network Error');
});

test('under the splash a toast waits until it can be seen', () => {
  coverNotifications(true);
  appNotification('error', 'early');
  jest.advanceTimersByTime(60_000);
  coverNotifications(false);
  jest.advanceTimersByTime(2999);
  expect(shown.mock.calls).toEqual([['early']]);
  jest.advanceTimersByTime(1);
  expect(shown).toHaveBeenLastCalledWith(undefined);
});

test('a toast hides three seconds after the latest call, or when tapped', () => {
  appNotification('success', 'first', '');
  jest.advanceTimersByTime(2000);
  appNotification('error', 'second', 'line');
  jest.advanceTimersByTime(2999);
  expect(shown).toHaveBeenLastCalledWith('second');
  jest.advanceTimersByTime(1);
  expect(shown).toHaveBeenLastCalledWith(undefined);

  appNotification('success', 'third', '');
  hideNotification();
  expect(shown).toHaveBeenLastCalledWith(undefined);
  jest.runAllTimers();
  expect(shown.mock.calls).toEqual([['first'], ['second'], [undefined], ['third'], [undefined]]);
});
