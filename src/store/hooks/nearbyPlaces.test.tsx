import { act, renderHook } from '@testing-library/react-native';
import * as api from '@/api';
import { StoreProvider, store } from '..';
import { resetStore } from '../actions';
import { updateLocation } from '../slices/maps';
import { useNearbyPlaces } from './nearbyPlaces';

jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), getNearbyMaps: jest.fn() }));
const ask = jest.mocked(api.getNearbyMaps);

const BENGALURU = [12.97, 77.59] as const;
const DELHI = [28.61, 77.21] as const;
const garage = (name: string) => ({ status: 200, data: { status: 1, data: [{ id: name, name }] } }) as never;
const moveTo = (latitude: number, longitude: number) =>
  act(async () => void store.dispatch(updateLocation({ latitude, longitude, locationName: '' })));

beforeEach(() => {
  resetStore();
  ask.mockReset();
});

test('places load with the position, stay for a walk, and are never those of another town', async () => {
  ask.mockResolvedValue(garage('Speedy'));
  const { result } = renderHook(() => useNearbyPlaces('car_repair'), { wrapper: StoreProvider });
  const now = () => [result.current.data?.map(({ name }) => name), result.current.dataStatus];
  const idle = { loading: false, hasError: false };
  expect(now()).toEqual([undefined, idle]);
  expect(ask).not.toHaveBeenCalled();

  await moveTo(...BENGALURU);
  expect(now()).toEqual([['Speedy'], idle]);

  ask.mockResolvedValue({ message: 'Network Error' } as never);
  await moveTo(BENGALURU[0] + 0.02, BENGALURU[1]);
  expect(now()).toEqual([['Speedy'], idle]);

  await moveTo(...DELHI);
  expect(now()).toEqual([undefined, { loading: false, hasError: true }]);
  ask.mockResolvedValue({ status: 200, data: { status: 0, data: null } } as never);
  await act(async () => result.current.retry());
  expect(now()).toEqual([undefined, { loading: false, hasError: true }]);

  let answer = (_: never) => {};
  ask.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  await act(async () => result.current.retry());
  expect(now()).toEqual([undefined, { loading: true, hasError: false }]);
  await act(async () => answer(garage('Capital')));
  expect(now()).toEqual([['Capital'], idle]);
});
