import * as api from '@/api';
import { permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { store } from '..';
import { updateLocation } from '../slices/maps';
import { takePosition } from './position';
import { resetStore } from './resetStore';

jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
jest.mock('@/platform/position', () => ({ position: { current: jest.fn() } }));
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), locDetails: jest.fn(async () => ({ status: 200 })) }));

const { check, request } = jest.mocked(permissions);
const { current } = jest.mocked(position);
const HERE = { latitude: 12.97, longitude: 77.59 };
const DELHI = { latitude: 28.61, longitude: 77.21, locationName: 'Delhi' };

beforeEach(() => {
  resetStore();
  store.dispatch(updateLocation({ ...DELHI, locationEnabled: true }));
  check.mockReset().mockResolvedValue('granted');
  request.mockReset().mockResolvedValue('granted');
  current.mockReset().mockResolvedValue(HERE);
});

test('a fix takes the place of what was stored, with the details of its place', async () => {
  check.mockResolvedValue('denied');
  await expect(takePosition()).resolves.toBe('taken');
  expect(store.getState().location).toMatchObject({ ...HERE, locationName: '', locationEnabled: true });
  expect(store.getState().location.isOld).toBeFalsy();
  expect(api.locDetails).toHaveBeenCalledWith(HERE.latitude, HERE.longitude);
});

test('a place that was picked while the phone was looking stays', async () => {
  const picked = { latitude: 19.07, longitude: 72.87, locationName: 'Mumbai' };
  current.mockImplementation(async () => {
    store.dispatch(updateLocation(picked));
    return HERE;
  });
  await expect(takePosition()).resolves.toBe('taken');
  expect(store.getState().location).toMatchObject(picked);
});

test('a place that was picked after a refusal stays, however often the phone is asked', async () => {
  check.mockResolvedValue('blocked');
  await takePosition();
  store.dispatch(updateLocation(DELHI));
  await expect(takePosition()).resolves.toBe('refused');
  expect(store.getState().location).toMatchObject(DELHI);
});

test('each failure has its name, and only a refusal empties what was stored', async () => {
  current.mockRejectedValueOnce(new Error('No position in time'));
  await expect(takePosition()).resolves.toBe('notFound');
  expect(store.getState().location.isOld).toBe(true);
  check.mockResolvedValueOnce('unavailable');
  await expect(takePosition()).resolves.toBe('unavailable');
  expect(store.getState().location).toMatchObject(DELHI);

  check.mockResolvedValueOnce('denied');
  await expect(takePosition({ ask: false })).resolves.toBe('refused');
  expect(request).not.toHaveBeenCalled();
  expect(store.getState().location).toMatchObject({ latitude: 0, longitude: 0, locationEnabled: false });
});
