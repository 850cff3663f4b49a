import dayjs from 'dayjs';
import { moveClock, now } from '@/common/clock';
import { handleDowntimeCheck } from './downtime';

const start = dayjs('2026-03-01T10:00:00');
const entry = {
  service: 'bbps',
  startTime: '2026-03-01T10:00:00',
  endTime: '2026-03-01T11:00:00Z',
  content: 'Back at 11',
};

beforeEach(() => {
  jest.useFakeTimers({ now: start.valueOf() });
  moveClock(0);
});
afterEach(() => jest.useRealTimers());

const check = (entries: unknown, after = 0) => {
  moveClock(after);
  expect(now()).toBe(start.valueOf() + after);
  const [onDown, onUp] = [jest.fn(), jest.fn()];
  handleDowntimeCheck(entries as never, 'bbps', onDown, onUp);
  expect(onDown.mock.calls.length + onUp.mock.calls.length).toBe(1);
  return onDown.mock.calls[0]?.[0] ?? 'up';
};

const HOUR = 3_600_000;

test.each<[string, unknown, number, string]>([
  ['no list', null, 0, 'up'],
  ['from its first moment', [entry], 0, 'Back at 11'],
  ['to its last', [entry], HOUR, 'Back at 11'],
  ['and not beyond', [entry], HOUR + 1, 'up'],
  ['the first of two', [{ ...entry, content: 'First' }, entry], 0, 'First'],
  ['another service', [{ ...entry, service: 'experian' }], 0, 'up'],
  ['entries that say nothing', [null, { ...entry, endTime: undefined }, { ...entry, startTime: 'soon' }], 0, 'up'],
])('%s', (_, entries, after, expected) => {
  expect(check(entries, after)).toBe(expected);
});
