import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as api from '@/api';
import { type PermissionAnswer, permissions } from '@/platform/permissions';
import { position } from '@/platform/position';
import { events } from '@/platform/services';
import { action, StoreProvider, store } from '@/store';
import { resetStore } from '@/store/actions';
import type { PermissionState } from '@/store/slices/permission';
import { OverlayHost } from '@/ui/Overlay';
import { PermissionHandler } from './PermissionHandler';

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn(), openSettings: jest.fn() },
}));
jest.mock('@/platform/position', () => ({ position: { current: jest.fn() } }));
jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), locDetails: jest.fn(async () => ({ status: 200 })) }));

const { request, check, openSettings } = jest.mocked(permissions);

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const state = () => store.getState().permissionState;
const raise = (fields: Partial<PermissionState> = {}) =>
  act(async () => {
    store.dispatch(
      action.permissionAction.stateChange({
        permissionOptInTrigger: true,
        parmissionType: 'notification',
        hasLock: false,
        title: 'Stay informed',
        ...fields,
      }),
    );
  });

beforeEach(() => {
  resetStore();
  for (const mock of [request, check, openSettings]) mock.mockReset();
  jest.useFakeTimers();
  openSettings.mockResolvedValue();
  store.dispatch(action.authAction.setLocalAuth(true));
  render(
    <StoreProvider>
      <PermissionHandler />
      <OverlayHost />
    </StoreProvider>,
  );
});
afterEach(() => jest.useRealTimers());

test('raises close together make one request, a second after the last of them', async () => {
  request.mockResolvedValue('granted');
  await raise();
  await pass(500);
  await raise({ triggerTime: 1 });
  await pass(999);
  expect(request).not.toHaveBeenCalled();
  await pass(1);
  expect(request).toHaveBeenCalledTimes(1);
  expect(state()).toMatchObject({ permissionOptInTrigger: false, permissions: { notification: true } });
  expect(events.at(-1)).toMatchObject({ name: 'push opt-in', attributes: { isOn: true } });
});

test('a refusal without a lock is recorded at once', async () => {
  request.mockResolvedValue('denied');
  await raise();
  await pass(1000);
  expect(state().permissions).toEqual({ notification: false });
  expect(screen.queryByText('Allow')).toBeNull();
});

describe('a refusal with a lock opens the sheet and records nothing yet', () => {
  beforeEach(async () => {
    request.mockResolvedValue('blocked');
    await raise({ hasLock: true });
    await pass(1000);
    await screen.findByText('Stay informed');
    expect(state().permissions).toEqual({});
  });

  test('"Deny" records the refusal', () => {
    fireEvent.press(screen.getByText('Deny'));
    expect(state().permissions).toEqual({ notification: false });
    expect(screen.queryByText('Stay informed')).toBeNull();
  });

  test('"Allow" leads to the settings, and the return asks again without a sheet', async () => {
    fireEvent.press(screen.getByText('Allow'));
    await pass(0);
    await pass(1000);
    expect(request).toHaveBeenCalledTimes(2);
    expect(state().permissions).toEqual({ notification: false });
    expect(screen.queryByText('Stay informed')).toBeNull();
  });

  test('if the settings do not open, the waiting screen goes on', async () => {
    openSettings.mockRejectedValue(new Error());
    fireEvent.press(screen.getByText('Allow'));
    await pass(0);
    expect(state()).toMatchObject({ permissions: {}, permissionUpdated: Date.now() });
  });
});

test.each<[string, () => Promise<PermissionAnswer>]>([
  ['has no notifications', async () => 'unavailable'],
  ['rejects the request', () => Promise.reject(new Error())],
])('a phone that %s changes no answer, and the waiting screen still goes on', async (_, answer) => {
  request.mockImplementation(answer);
  await raise({ hasLock: true });
  await pass(1000);
  expect(state()).toMatchObject({ permissions: {}, permissionUpdated: Date.now() });
});

test('a granted location is found, stored and named', async () => {
  check.mockResolvedValue('granted');
  jest.mocked(position.current).mockResolvedValue({ latitude: 12, longitude: 77 });
  await raise({ parmissionType: 'location' });
  await pass(1000);
  expect(store.getState().location).toMatchObject({ latitude: 12, longitude: 77, locationEnabled: true });
  expect(state().permissions).toEqual({ location: true });
  expect(api.locDetails).toHaveBeenCalledWith(12, 77);
});

test('a location that is not found says so and records nothing', async () => {
  check.mockResolvedValue('granted');
  jest.mocked(position.current).mockRejectedValue(new Error());
  await raise({ parmissionType: 'location' });
  await pass(1000);
  expect(await screen.findByText('Unable to fetch location')).toBeTruthy();
  expect(state().permissions).toEqual({});
});

test('"limited" is no grant for the location: it is reset', async () => {
  check.mockResolvedValue('denied');
  request.mockResolvedValue('limited');
  await raise({ parmissionType: 'location' });
  await pass(1000);
  expect(store.getState().location).toMatchObject({ latitude: 0, longitude: 0, locationEnabled: false });
  expect(state().permissions).toEqual({ location: false });
});
