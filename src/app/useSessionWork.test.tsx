import { act, renderHook } from '@testing-library/react-native';
import { getDashboardData } from '@/api';
import { moveClock } from '@/common/clock';
import { endSession } from '@/common/session';
import { navigate, navigationRef } from '@/navigation/navigation';
import { phone } from '@/platform/browserPhone';
import { widgets } from '@/platform/widgets';
import { action, StoreProvider, store } from '@/store';
import * as actions from '@/store/actions';
import { useSessionWork } from './useSessionWork';

jest.mock('@/navigation/navigation', () => ({
  navigate: jest.fn(),
  navigationRef: { addListener: jest.fn(() => () => undefined) },
}));
jest.mock('./undisturbed', () => ({ useUndisturbed: () => true }));
jest.mock('@/platform/appState', () => {
  const { appStateChange, phone } = jest.requireActual('@/platform/browserPhone');
  return { appState: { current: () => phone.appState, onChange: appStateChange.on } };
});
jest.mock('@/platform/widgets');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  getDashboardData: jest.fn(() => new Promise(() => undefined)),
}));
jest.mock('@/store/actions', () => ({
  asyncGetOnboardingLatestStatusAction: jest.fn(async () => undefined),
  asyncRootApiCallerIntervalAction: jest.fn(),
  loadSosDetails: jest.fn(async () => undefined),
  tellMissedResult: jest.fn(),
}));

let tap: (widgetAction: string) => void;
const signIn = () => store.dispatch(action.authAction.stateChange({ authToken: 'a', userDetails: { userToken: 'u' } }));
const storeSos = (record: object) => act(() => void store.dispatch(action.sosHomeAction.sosHomePageData(record)));

beforeEach(() => {
  jest.clearAllMocks();
  endSession();
  store.dispatch(action.authAction.logoutUser());
  jest.mocked(widgets.onAction).mockImplementation((listener) => {
    tap = (widgetAction) => act(() => listener(widgetAction));
    return () => undefined;
  });
});

const start = (isStackShown = true) =>
  renderHook((shown: boolean) => useSessionWork(shown), { wrapper: StoreProvider, initialProps: isStackShown });

test('signed out nothing runs; the sign-in starts it all, also before a screen is shown', async () => {
  start(false);
  expect(actions.loadSosDetails).not.toHaveBeenCalled();
  await act(async () => void signIn());
  expect(actions.loadSosDetails).toHaveBeenCalledTimes(1);
  expect(getDashboardData).toHaveBeenCalledTimes(1);
  expect(actions.asyncRootApiCallerIntervalAction).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(action.homeAction.stateChange({ refreshFrequency: 30 })));
  expect(actions.asyncRootApiCallerIntervalAction).toHaveBeenCalledTimes(2);
  // A message behind the app lock would be gone by the time the user has passed it.
  expect(actions.tellMissedResult).not.toHaveBeenCalled();
  act(() => void store.dispatch(action.authAction.stateChange({ phoneLoginAccess: true })));
  expect(actions.tellMissedResult).toHaveBeenCalledTimes(1);
  // Once more on the return to the app.
  for (const appState of ['background', 'active'] as const) act(() => void Object.assign(phone, { appState }));
  expect(actions.tellMissedResult).toHaveBeenCalledTimes(2);
  expect(actions.loadSosDetails).toHaveBeenCalledTimes(2);
});

test('opening another screen loads an old summary again; without a connection, not each time', async () => {
  signIn();
  store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess({ aggregationSummary: {} }));
  start();
  jest.mocked(getDashboardData).mockResolvedValueOnce({ message: 'no' });
  const open = () => act(async () => jest.mocked(navigationRef.addListener).mock.lastCall?.[1]({} as never));
  // The app has opened since; that alone doesn't make it old.
  store.dispatch(action.permissionAction.stateChange({ appOpenTimeStamp: Date.now() + 1 }));
  moveClock(200_000);
  await open();
  expect(getDashboardData).not.toHaveBeenCalled();
  moveClock(400_000);
  for (const _ of [1, 2, 3]) await open();
  moveClock(0);
  expect(getDashboardData).toHaveBeenCalledTimes(1);
});

test('a widget tap that started the app waits for the first screen', () => {
  signIn();
  store.dispatch(action.sosHomeAction.sosHomePageData({ paymentDone: true, sosContactsAdded: true }));
  const { rerender } = start(false);
  tap('HEALTH_WIDGET_ACTION');
  expect(navigate).not.toHaveBeenCalled();
  rerender(true);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledWith('SosNavigator', { screen: 'MedicalEmergency' });
});

test('a tap before the set-up leads there, counts again when repeated, and is carried out once all is there', () => {
  signIn();
  storeSos({ paymentDone: true });
  start();
  tap('VEHICLE_WIDGET_ACTION');
  tap('VEHICLE_WIDGET_ACTION');
  storeSos({ paymentDone: true });
  expect(jest.mocked(navigate).mock.calls).toEqual([
    ['SosNavigator', { screen: 'SetupSOS' }],
    ['SosNavigator', { screen: 'SetupSOS' }],
  ]);
  storeSos({ paymentDone: true, sosContactsAdded: true });
  expect(navigate).toHaveBeenLastCalledWith('SosNavigator', { screen: 'vehicleEmergency' });
  storeSos({ paymentDone: true, sosContactsAdded: true });
  expect(navigate).toHaveBeenCalledTimes(3);
});

test('an alert that was asked for before the set-up is not raised minutes later', () => {
  signIn();
  storeSos({ paymentDone: true });
  start();
  tap('SOS_WIDGET_ACTION');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31_000);
  storeSos({ paymentDone: true, sosContactsAdded: true });
  jest.restoreAllMocks();
  expect(navigate).toHaveBeenCalledTimes(1);
});
