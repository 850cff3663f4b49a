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
    const { dataStatus, reply: latest } = result.current;
    return [dataStatus.loading ? 'loading' : dataStatus.hasError ? 'failed' : 'idle', latest?.data.data];
  };
  expect(seen()).toEqual(['idle', undefined]);
  expect(load).not.toHaveBeenCalled();

  rerender({ key: 'cars' });
  expect(seen()).toEqual(['loading', undefined]);
  rerender({ key: 'bikes' });
  await answer('bikes', reply('two bikes'));
  await answer('cars', reply('three cars'));
  expect(seen()).toEqual(['idle', 'two bikes']);

  // The last reply may stay drawn while the next one loads.
  rerender({ key: 'vans' });
  expect(seen()).toEqual(['loading', 'two bikes']);
  await answer('vans', undefined);
  expect(seen()).toEqual(['failed', undefined]);
  rerender({ key: '' });
  rerender({ key: 'vans' });
  expect(load).toHaveBeenCalledTimes(3);

  act(() => {
    result.current.retry();
    result.current.retry();
  });
  expect(load).toHaveBeenCalledTimes(4);
  await answer('vans', reply('a van'));
  expect(seen()).toEqual(['idle', 'a van']);
});
