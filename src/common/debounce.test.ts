import { debounce } from './debounce';

test.each([
  ['the last call of a burst, once it is over', false, ['c', 'd']],
  ['the first call of a burst, at once', true, ['a', 'd']],
])('runs %s', (_, immediate, expected) => {
  jest.useFakeTimers();
  const run = jest.fn();
  const call = debounce(run, 1000, immediate);
  for (const name of ['a', 'b', 'c']) {
    call(name);
    jest.advanceTimersByTime(900);
  }
  jest.advanceTimersByTime(200);
  call('d');
  jest.advanceTimersByTime(1000);
  expect(run.mock.calls.flat()).toEqual(expected);
  jest.useRealTimers();
});
