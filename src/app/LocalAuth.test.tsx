import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { moveClock } from '@/common/clock';
import { type AppStatus, appState } from '@/platform/appState';
import { deviceLock } from '@/platform/deviceLock';
import { action, StoreProvider, store } from '@/store';
import { resetStore } from '@/store/actions';
import { OverlayHost } from '@/ui/Overlay';
import { LocalAuth } from './LocalAuth';

jest.mock('@/platform/appState');
jest.mock('@/platform/deviceLock', () => ({
  deviceLock: { isEnrolled: jest.fn(), authenticate: jest.fn(), cancel: jest.fn() },
}));

let status: AppStatus = 'active';
const listeners = new Set<(status: AppStatus) => void>();

/** Ends the open prompt of the phone. */
let endPrompt: (hasPassed: boolean) => Promise<void>;

beforeEach(() => {
  status = 'active';
  moveClock(0);
  jest.mocked(appState.current).mockImplementation(() => status);
  jest.mocked(appState.onChange).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  jest.mocked(deviceLock.isEnrolled).mockResolvedValue(true);
  jest.mocked(deviceLock.cancel).mockResolvedValue();
  jest.mocked(deviceLock.authenticate).mockReset();
  jest.mocked(deviceLock.authenticate).mockImplementation(
    () =>
      new Promise((resolve) => {
        endPrompt = (hasPassed) => act(async () => resolve(hasPassed));
      }),
  );
  store.dispatch(
    action.authAction.stateChange({ authToken: 'a', userDetails: { userToken: 'u' }, phoneLoginAccess: false }),
  );
});

const start = async () => {
  render(
    <StoreProvider>
      <LocalAuth />
      <OverlayHost />
    </StoreProvider>,
  );
  await act(async () => undefined);
};

const go = (next: AppStatus) =>
  act(async () => {
    status = next;
    for (const listener of listeners) listener(next);
  });

const isUnlocked = () => store.getState().authState.phoneLoginAccess;
const prompts = () => jest.mocked(deviceLock.authenticate).mock.calls.length;
const dialog = () => screen.findByText('Vantiro is locked');

test('a start asks once; a cancelled prompt leads to the dialog, not to another prompt', async () => {
  await start();
  expect(prompts()).toBe(1);
  // The phone's prompt takes the app out of the foreground by itself.
  await go('inactive');
  await endPrompt(false);
  await go('active');
  expect(prompts()).toBe(1);
  await dialog();
  expect(screen.getByText('Authentication failed, please try again')).toBeTruthy();

  fireEvent.press(screen.getByText('Unlock now'));
  await act(async () => undefined);
  expect(prompts()).toBe(2);
  await endPrompt(true);
  expect(isUnlocked()).toBe(true);
  expect(screen.queryByText('Vantiro is locked')).toBeNull();
});

test('any other return to a locked app asks again', async () => {
  await start();
  await endPrompt(false);
  await dialog();
  await go('background');
  await go('active');
  expect(prompts()).toBe(2);
});

test.each([
  [299_999, true],
  [300_000, false],
])('after %i ms in the background the app is unlocked: %s', async (away, expected) => {
  await start();
  await endPrompt(true);
  jest.useFakeTimers({ now: 1_000_000, doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  await go('background');
  moveClock(away);
  await go('active');
  jest.useRealTimers();
  expect(isUnlocked()).toBe(expected);
  expect(prompts()).toBe(expected ? 1 : 2);
});

test('"inactive" never counts as an absence', async () => {
  await start();
  await endPrompt(true);
  await go('inactive');
  moveClock(900_000);
  await go('active');
  expect(isUnlocked()).toBe(true);
});

test.each([
  ['has no lock', () => Promise.resolve(false)],
  ["can't tell whether it has one", () => Promise.reject(new Error())],
])('a phone that %s locks nobody out', async (_, isEnrolled) => {
  jest.mocked(deviceLock.isEnrolled).mockImplementation(isEnrolled);
  await start();
  expect(isUnlocked()).toBe(true);
  expect(prompts()).toBe(0);
});

test('a prompt that never answers leaves a way to another one', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  await start();
  const endLost = endPrompt;
  expect(screen.queryByText('Unlock now')).toBeNull();
  await act(async () => jest.advanceTimersByTime(3000));
  jest.useRealTimers();
  await dialog();
  jest.mocked(deviceLock.cancel).mockClear();
  await act(async () => void fireEvent.press(screen.getByText('Unlock now')));
  expect(deviceLock.cancel).toHaveBeenCalledTimes(1);
  await endLost(false);
  expect(prompts()).toBe(2);
  expect(screen.queryByText('Authentication failed, please try again')).toBeNull();
  await endPrompt(true);
  expect(isUnlocked()).toBe(true);
});

test('a logout closes the prompt, and its late answer unlocks nobody else', async () => {
  await start();
  await act(async () => resetStore());
  expect(deviceLock.cancel).toHaveBeenCalled();
  await endPrompt(true);
  expect(isUnlocked()).toBe(false);
});
