import { act, renderHook } from '@testing-library/react-native';
import { moveClock } from '@/common/clock';
import { navigate, navigationRef } from '@/navigation/navigation';
import { widgets } from '@/platform/widgets';
import { action, StoreProvider, store } from '@/store';
import * as actions from '@/store/actions';
import { useSessionWork } from './useSessionWork';

jest.mock('@/navigation/navigation', () => ({
  navigate: jest.fn(),
  navigationRef: { addListener: jest.fn(() => () => undefined) },
}));
jest.mock('@/platform/widgets');
jest.mock('@/store/actions', () => ({
  asyncRootApiCallerIntervalAction: jest.fn(),
  getPDMSSummaryAsyncAction: jest.fn(async () => undefined),
  loadSosDetails: jest.fn(async () => undefined),
}));

let tap: (widgetAction: string) => void;
const signIn = () => store.dispatch(action.authAction.stateChange({ authToken: 'a', userDetails: { userToken: 'u' } }));
const storeSos = (record: object) => act(() => void store.dispatch(action.sosHomeAction.sosHomePageData(record)));

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(action.authAction.logoutUser());
  jest.mocked(widgets.onAction).mockImplementation((listener) => {
    tap = (widgetAction) => act(() => listener(widgetAction));
    return () => undefined;
  });
});

const start = (isStackShown = true) =>
  renderHook((shown: boolean) => useSessionWork(shown), { wrapper: StoreProvider, initialProps: isStackShown });

test('signed out nothing runs; the sign-in starts it all, also before a screen is shown', () => {
  start(false);
  expect(actions.loadSosDetails).not.toHaveBeenCalled();
  act(() => void signIn());
  expect(actions.loadSosDetails).toHaveBeenCalledTimes(1);
  expect(actions.getPDMSSummaryAsyncAction).toHaveBeenCalledTimes(1);
  expect(actions.asyncRootApiCallerIntervalAction).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(action.homeAction.stateChange({ refreshFrequency: 30 })));
  expect(actions.asyncRootApiCallerIntervalAction).toHaveBeenCalledTimes(2);
});

test.each([
  [200_000, 0],
  [400_000, 1],
])('a summary that is %i ms old is loaded again %i times', (age, loads) => {
  signIn();
  store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess({ aggregationSummary: {} }));
  const { lastLoaded } = store.getState().dashboardData;
  jest.spyOn(Date, 'now').mockReturnValue(lastLoaded! + age);
  start();
  jest.restoreAllMocks();
  expect(actions.getPDMSSummaryAsyncAction).toHaveBeenCalledTimes(loads);
});

test('a summary that has aged while nothing happened is loaded again by whoever opens another screen', () => {
  signIn();
  store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess({ aggregationSummary: {} }));
  start();
  const open = () => jest.mocked(navigationRef.addListener).mock.lastCall?.[1]({} as never);
  open();
  expect(actions.getPDMSSummaryAsyncAction).not.toHaveBeenCalled();
  moveClock(400_000);
  open();
  moveClock(0);
  expect(actions.getPDMSSummaryAsyncAction).toHaveBeenCalledTimes(1);
});

test('a summary that has failed is loaded again as soon as somebody marks it as stale', () => {
  signIn();
  start();
  act(() => void store.dispatch(action.dashboardDataAction.reloadDashboardData()));
  expect(actions.getPDMSSummaryAsyncAction).toHaveBeenCalledTimes(2);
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
