import { endSession } from '@/common/session';
import { ask, askEarly } from './early';

test('an early answer goes to the first equal call that comes soon enough, in the same session', async () => {
  jest.useFakeTimers();
  let count = 0;
  const page = jest.fn(async (_: string) => (count += 1));

  askEarly(page, 'a');
  expect(await ask(page, 'b')).toBe(2);
  expect(await ask(page, 'a')).toBe(1);
  expect(await ask(page, 'a')).toBe(3);

  askEarly(page, 'a');
  jest.advanceTimersByTime(10_000);
  expect(await ask(page, 'a')).toBe(5);

  askEarly(page, 'a');
  endSession();
  expect(await ask(page, 'a')).toBe(7);

  page.mockRejectedValueOnce(new Error('offline'));
  askEarly(page, 'a');
  await expect(ask(page, 'a')).rejects.toThrow('offline');
});
