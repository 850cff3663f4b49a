import { act, fireEvent, screen } from '@testing-library/react-native';
import { SaveOnboardData } from '@/api';
import { appNotification } from '@/api/appNotification';
import { reply } from '@/api/testReply';
import { leaveScreen, navigate } from '@/navigation/navigation';
import { events } from '@/platform/services';
import { action, store } from '@/store';
import { openRoutes, openStack } from '@/ui/testStack';
import { OnboardSuccess } from './OnboardSuccess';

jest.mock('@/api/appNotification');
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), SaveOnboardData: jest.fn() }));

const save = jest.mocked(SaveOnboardData);
const saved = reply(null);
const failed = { message: 'Network Error' } as never;

const start = (syncType?: string) =>
  openStack({ NewPolicyUpload: undefined, OnboardSuccess, Dashboard: undefined }, [
    { name: 'OnboardSuccess', params: { syncType } },
  ]);
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const press = () => act(async () => void fireEvent.press(screen.getByLabelText('Continue to homepage')));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  events.length = 0;
  store.dispatch(action.authAction.stateChange({ userDetails: { mobileNumber: '9876543210' } }));
});
afterEach(() => jest.useRealTimers());

test('leaves for the home by itself after 3.5 seconds', async () => {
  save.mockResolvedValue(saved);
  await start('uploaded PDF');
  expect(screen.getByText('We are fetching all your policies')).toBeTruthy();
  await pass(3400);
  expect(save).not.toHaveBeenCalled();
  await pass(100);
  expect(save.mock.calls).toEqual([[{ mobileNumber: '9876543210', dropPage: 'HomePage', question: null }]]);
  expect(openRoutes()).toEqual(['Dashboard']);
  expect(events.at(-1)?.attributes.Screen_Name).toBe('Onboarding_uploaded PDF_fetchinprogress');
});

test('a user who comes back from a link’s page after that goes on to the home', async () => {
  save.mockResolvedValue(saved);
  await start();
  act(() => navigate('NewPolicyUpload'));
  await pass(3500);
  expect(openRoutes()).toEqual(['OnboardSuccess', 'NewPolicyUpload']);
  await act(async () => leaveScreen());
  expect(openRoutes()).toEqual(['Dashboard']);
});

test('saves once at a time; a failure is shown after a press, and only a press tries again', async () => {
  let answer = (_: never) => undefined as unknown;
  const wait = () =>
    save.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
  wait();
  await start('manual entry');
  expect(screen.getByText('Policy added to portfolio!')).toBeTruthy();
  await press();
  await pass(3500);
  expect(save).toHaveBeenCalledTimes(1);
  await act(async () => answer(failed));
  expect(appNotification).toHaveBeenCalledTimes(1);
  await pass(5000);
  expect(save).toHaveBeenCalledTimes(1);

  save.mockResolvedValue(saved);
  await press();
  expect(openRoutes()).toEqual(['Dashboard']);
});
