import { act, renderHook } from '@testing-library/react-native';
import type { Outcome } from '@/api';
import { useLoad } from './useLoad';

const waiting: Record<string, (reply: Outcome<string> | undefined) => void> = {};
const load = jest.fn((key: string) => new Promise<Outcome<string> | undefined>((answer) => (waiting[key] = answer)));

const reply = (data: string): Outcome<string> => ({ status: 200, statusText: '', data: { status: 1, data } });
const answer = (key: string, outcome: Outcome<string> | undefined) => act(async () => waiting[key]!(outcome));

test('each key loads once, and only its own reply counts', async () => {
  const { result, rerender } = renderHook(({ key }: { key: string }) => useLoad(() => load(key), key), {
    initialProps: { key: '' },
  });
  const seen = () => {
    const { dataStatus, reply: own } = result.current;
    return [dataStatus.loading ? 'loading' : dataStatus.hasError ? 'failed' : 'idle', own?.data.data];
  };
  expect(seen()).toEqual(['idle', undefined]);
  expect(load).not.toHaveBeenCalled();

  rerender({ key: 'cars' });
  expect(seen()).toEqual(['loading', undefined]);
  rerender({ key: 'bikes' });
  await answer('bikes', reply('two bikes'));
  await answer('cars', reply('three cars'));
  expect(seen()).toEqual(['idle', 'two bikes']);

  rerender({ key: 'vans' });
  expect(seen()).toEqual(['loading', undefined]);
  expect(result.current.lastReply?.data.data).toBe('two bikes');
  await answer('vans', undefined);
  expect(seen()).toEqual(['failed', undefined]);
  rerender({ key: '' });
  rerender({ key: 'vans' });
  expect(load).toHaveBeenCalledTimes(3);

  act(() => void result.current.retry());
  await answer('vans', reply('a van'));
  expect(seen()).toEqual(['idle', 'a van']);
});

test('half a minute without an answer is a failure until the answer comes', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useLoad(() => load('late')));
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  expect(result.current.dataStatus).toEqual({ loading: false, hasError: true });
  jest.useRealTimers();
  await answer('late', reply('all'));
  expect(result.current).toMatchObject({ reply: { data: { data: 'all' } }, dataStatus: { hasError: false } });
});

test('a reload after a change takes the place of one that is under way', async () => {
  const { result, rerender } = renderHook(({ key }: { key: string }) => useLoad(() => load(key), key), {
    initialProps: { key: 'cars' },
  });
  const before = waiting.cars!;
  const { retry } = result.current;
  act(() => void retry());
  await answer('cars', reply('one car'));
  await act(async () => before(reply('two cars')));
  expect(result.current.reply?.data.data).toBe('one car');

  // The change of a record that the screen no longer shows.
  rerender({ key: 'bikes' });
  await answer('bikes', reply('a bike'));
  const late = retry();
  await answer('cars', reply('no car'));
  expect((await late)?.data.data).toBe('no car');
  expect(result.current).toMatchObject({ reply: { data: { data: 'a bike' } }, dataStatus: { loading: false } });
});
