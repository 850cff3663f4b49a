import { act, fireEvent, screen } from '@testing-library/react-native';
import { authenticateOtpDetails, callGetOnboardingLatestStatusApi, getOtpDetails } from '@/api';
import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { navigationRef } from '@/navigation/navigation';
import { phone } from '@/platform/browserPhone';
import { store } from '@/store';
import { resetStore } from '@/store/actions';
import { openRoutes, openStack } from '@/ui/testStack';
import { OTPVerify } from './OTPVerify';

jest.mock('@/api/appNotification');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  authenticateOtpDetails: jest.fn(),
  callGetOnboardingLatestStatusApi: jest.fn(),
  getOtpDetails: jest.fn(),
}));

const failure = (status?: number) => ({ message: 'Network Error', response: status && { status } }) as never;
const verify = jest.mocked(authenticateOtpDetails);

const start = () =>
  openStack({ UserSignUp: undefined, OtpVerify: OTPVerify, UserDetailsSignUp: undefined }, [
    { name: 'UserSignUp' },
    { name: 'OtpVerify', params: { mobileNo: '9876543210' } },
  ]);
const type = (code: string) => act(async () => void fireEvent.changeText(screen.getByLabelText('6 digit code'), code));
const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
const resend = () => act(async () => void fireEvent.press(screen.getByText('Resend OTP')));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetStore();
  Object.assign(phone, { attributionId: 'attribution', analyticsId: 'analytics', smsCode: null });
  verify.mockReset().mockResolvedValue(reply({ authToken: 'token', userDetails: {} }));
  jest.mocked(callGetOnboardingLatestStatusApi).mockResolvedValue(reply({ resumePage: 'Profile_Question' }));
  jest.mocked(getOtpDetails).mockResolvedValue(reply(null));
});
afterEach(() => jest.useRealTimers());

test('the sixth digit verifies the code and leaves nothing to go back to', async () => {
  await start();
  await type('12345');
  expect(verify).not.toHaveBeenCalled();
  await type('123456');
  expect(verify).toHaveBeenCalledWith({
    mobileNumber: '9876543210',
    otp: '123456',
    appsFlyerId: 'attribution',
    googleAppInstanceId: 'analytics',
  });
  expect(openRoutes()).toEqual(['UserDetailsSignUp']);
});

test('a code in a text message is taken over, without the ids that no service gives', async () => {
  Object.assign(phone, { attributionId: '', analyticsId: '' });
  await start();
  await act(async () => {
    phone.smsCode = '654321 is your Vantiro code.';
  });
  expect(verify).toHaveBeenCalledWith(expect.objectContaining({ otp: '654321', appsFlyerId: undefined }));
  expect(store.getState().authState.authToken).toBe('token');
});

test('three refusals of one code close the screen; a new code has three of its own', async () => {
  verify.mockRejectedValue(failure(401));
  await start();
  await type('000001');
  expect(screen.getByText('Invalid code')).toBeTruthy();
  await type('000002');
  await pass(31);
  await resend();
  expect(screen.queryByText('Invalid code')).toBeNull();
  await type('000003');
  await type('000004');
  expect(openRoutes()).toEqual(['UserSignUp', 'OtpVerify']);
  await type('000005');
  expect(openRoutes()).toEqual(['UserSignUp']);
  expect(appNotification).toHaveBeenCalledWith('error', 'You have entered the wrong password 3 times.');
});

test('without a connection the failure is shown, and the code doesn’t count as wrong', async () => {
  verify.mockRejectedValue(failure());
  await start();
  for (const code of ['000001', '000002', '000003', '000004']) await type(code);
  expect(verify).toHaveBeenCalledTimes(4);
  expect(appNotification).toHaveBeenLastCalledWith('error', 'Network Error');
  expect(screen.queryByText('Invalid code')).toBeNull();
  expect(openRoutes()).toEqual(['UserSignUp', 'OtpVerify']);
});

test('another code may be asked for after 30 seconds; only one that was sent lives for 120', async () => {
  await start();
  await pass(10);
  expect(screen.getByText('Expires in 110 sec')).toBeTruthy();
  fireEvent.press(screen.getByText('Resend OTP in 20 sec'));
  expect(getOtpDetails).not.toHaveBeenCalled();

  await pass(20);
  jest.mocked(getOtpDetails).mockResolvedValue(failure(500));
  await type('123');
  await resend();
  expect(screen.getByText('Resend OTP in 30 sec')).toBeTruthy();
  expect(screen.getByText('Expires in 90 sec')).toBeTruthy();
  expect(screen.getByLabelText('6 digit code').props.value).toBe('123');

  await pass(90);
  expect(screen.getByText('OTP expired')).toBeTruthy();
  jest.mocked(getOtpDetails).mockResolvedValue(reply(null));
  await resend();
  expect(screen.getByText('Expires in 120 sec')).toBeTruthy();
  expect(screen.getByLabelText('6 digit code').props.value).toBe('');
});

test('the first code is checked while the next one has been asked for without an answer', async () => {
  await start();
  await pass(31);
  jest.mocked(getOtpDetails).mockReturnValue(new Promise(() => {}));
  await resend();
  await type('123456');
  expect(openRoutes()).toEqual(['UserDetailsSignUp']);
});

test('the code that stands in the boxes counts, not the one that was being checked', async () => {
  let refuse = () => {};
  verify.mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject(failure(401)))) as never);
  await start();
  await type('000001');
  await type('00000');
  await act(async () => refuse());
  expect(screen.queryByText('Invalid code')).toBeNull();

  verify.mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject(failure(401)))) as never);
  await type('000002');
  await type('123456');
  await act(async () => refuse());
  expect(verify.mock.calls.map(([{ otp }]) => otp)).toEqual(['000001', '000002', '123456']);
  expect(openRoutes()).toEqual(['UserDetailsSignUp']);
});

test('another code can be asked for while a check hangs, whose answer then counts for nothing', async () => {
  let answer = (_: never) => undefined as unknown;
  verify.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)) as never);
  await start();
  await type('123456');
  await pass(31);
  await resend();
  await act(async () => answer(reply({ authToken: 'token', userDetails: {} })));
  expect(store.getState().authState.authToken).toBe('');
  expect(screen.getByLabelText('6 digit code').props.value).toBe('');
  await type('654321');
  expect(openRoutes()).toEqual(['UserDetailsSignUp']);
});

test('one verification runs at a time, and a user who leaves meanwhile is not signed in', async () => {
  let answer = (_: never) => undefined as unknown;
  verify.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await start();
  await type('123456');
  await type('12345');
  await type('123457');
  expect(verify).toHaveBeenCalledTimes(1);
  await act(async () => navigationRef.goBack());
  await act(async () => answer(reply({ authToken: 'token', userDetails: {} })));
  expect(store.getState().authState.authToken).toBe('');
  expect(openRoutes()).toEqual(['UserSignUp']);
});
