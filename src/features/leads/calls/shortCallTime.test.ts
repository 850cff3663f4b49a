import { callTime } from '@/common/rules/dates';
import { shortCallTime } from './shortCallTime';

test.each([
  ['2027-03-05T15:00:00', '05 Mar, 3 pm'],
  ['2027-01-12T09:30:00', '12 Jan, 9:30 am'],
  // Never the hour at which the page is drawn.
  [undefined, ''],
  [null, ''],
  ['soon', ''],
])('a call at %s reads "%s"', (start, text) => expect(shortCallTime(start)).toBe(text));

test('the card of a call names the year', () =>
  expect(callTime('2027-03-05T15:00:00')).toBe('05 March 2027 at 3:00 pm'));
