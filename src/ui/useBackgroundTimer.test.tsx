import { act, renderHook } from '@testing-library/react-native';
import { type AppStatus, appState } from '@/platform/appState';
import { useBackgroundTimer } from './useBackgroundTimer';

jest.mock('@/platform/appState');

let status: AppStatus = 'active';
const listeners = new Set<(status: AppStatus) => void>();

const go = (next: AppStatus) =>
  act(() => {
    status = next;
    for (const listener of listeners) listener(next);
  });
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  status = 'active';
  jest.mocked(appState.current).mockImplementation(() => status);
  jest.mocked(appState.onChange).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});
afterEach(() => jest.useRealTimers());

const start = (seconds: number) => {
  const { result } = renderHook(() => useBackgroundTimer(seconds));
  return { value: () => result.current[0], set: (next: number) => act(() => result.current[1](next)) };
};

test('counts down to 0, stands there, and starts again when it is set', () => {
  const timer = start(0);
  pass(5);
  expect(timer.value()).toBe(0);
  timer.set(3);
  pass(2);
  expect(timer.value()).toBe(1);
  pass(5);
  expect(timer.value()).toBe(0);
});

test.each([
  [12.4, 8],
  [12.5, 7],
  [60, 0],
])('20 seconds, %d of them away, once each although timers go on there: %d', (away, expected) => {
  const timer = start(20);
  go('background');
  pass(away);
  go('active');
  expect(timer.value()).toBe(expected);
});

test('a value that is set while the app is in the background counts from then on', () => {
  const timer = start(20);
  go('background');
  pass(10);
  timer.set(30);
  pass(5);
  go('active');
  expect(timer.value()).toBe(25);
});
