import { moveClock, now } from './clock';
import { validateReloadTime } from './reload';

const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers({ now: 1_000_000_000 });
});
afterEach(() => {
  jest.useRealTimers();
  moveClock(0);
});

interface Case {
  age?: number;
  openedAgo?: number;
  callOnAppOpen?: boolean;
  lastLoaded?: number;
}

test.each<[string, Case, boolean]>([
  ['never loaded', { lastLoaded: 0 }, true],
  ['no stamp at all', { lastLoaded: undefined }, true],
  ['exactly as old as it may be', { age: MINUTE }, false],
  ['a millisecond too old', { age: MINUTE + 1 }, true],
  ['loaded tomorrow, by a clock that was wrong', { age: -1 }, true],
  ['loaded before the app was opened', { age: 10, openedAgo: 9 }, true],
  ['loaded in the moment of the opening', { age: 10, openedAgo: 10 }, false],
  ['loaded before the opening, which does not count here', { age: 10, openedAgo: 9, callOnAppOpen: false }, false],
])('%s', (_, { age = 0, openedAgo = 10 * MINUTE, callOnAppOpen = true, ...given }, expected) => {
  const stamps = { lastLoaded: now() - age, appOpenTimeStamp: now() - openedAgo, ...given };
  expect(validateReloadTime({ ...stamps, allowedTimeInterval: MINUTE, callOnAppOpen })).toBe(expected);
});

test('follows the app clock', () => {
  const stamps = { lastLoaded: now(), allowedTimeInterval: MINUTE, callOnAppOpen: true, appOpenTimeStamp: 0 };
  expect(validateReloadTime(stamps)).toBe(false);
  moveClock(2 * MINUTE);
  expect(validateReloadTime(stamps)).toBe(true);
});
