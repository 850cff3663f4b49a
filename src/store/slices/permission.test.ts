import { permissionAction, permissionReducer } from './permission';

const { stateChange, stopTrigger, initiateTimeSensitivePermissionTrigger, setPermissions, reset } = permissionAction;
const DAY = 86_400_000;

const request = { parmissionType: 'notification', eventSource: 'policyVerify', permissionOptInTrigger: true } as const;

let state = permissionReducer(undefined, { type: '' });
const put = (...changes: Parameters<typeof permissionReducer>[1][]) => {
  for (const change of changes) state = permissionReducer(state, change);
  return state;
};
const open = () => put(stateChange({ appOpenTimeStamp: Date.now(), splashLottieHiddenTS: Date.now() }));

beforeEach(() => {
  jest.useFakeTimers();
  put(reset());
});
afterEach(() => jest.useRealTimers());

test('the policy check asks again only after two minutes', () => {
  put(stateChange(request), stopTrigger());
  jest.advanceTimersByTime(120_000);
  expect(put(stateChange(request)).permissionOptInTrigger).toBe(false);
  jest.advanceTimersByTime(1);
  expect(put(stateChange(request)).permissionOptInTrigger).toBe(true);
  // After a request of another source, the same request doesn't count as repeated.
  put(stopTrigger(), stateChange({ title: 'x' }));
  expect(put(stateChange(request)).permissionOptInTrigger).toBe(true);
});

test('the usual request comes once in an app open, for its own permission', () => {
  put(stateChange({ parmissionType: 'location' }));
  open();
  const first = put(initiateTimeSensitivePermissionTrigger('notification'));
  expect(first).toMatchObject({ permissionOptInTrigger: true, parmissionType: 'notification', hasLock: true });
  jest.advanceTimersByTime(1);
  expect(put(stopTrigger(), initiateTimeSensitivePermissionTrigger('notification')).permissionOptInTrigger).toBe(false);

  // The dialog that leads to the settings is offered once a week.
  jest.advanceTimersByTime(7 * DAY);
  open();
  expect(put(initiateTimeSensitivePermissionTrigger('notification')).hasLock).toBe(false);
  jest.advanceTimersByTime(1);
  expect(put(initiateTimeSensitivePermissionTrigger('notification')).hasLock).toBe(true);
});

test('an answer keeps the others, and is announced even when it changes nothing', () => {
  put(setPermissions({ location: false }), setPermissions({ notification: true }));
  jest.advanceTimersByTime(5);
  expect(put(setPermissions({}))).toMatchObject({
    permissions: { location: false, notification: true },
    permissionUpdated: Date.now(),
  });
});
