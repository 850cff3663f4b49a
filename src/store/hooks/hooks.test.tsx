import { act, renderHook } from '@testing-library/react-native';
import {
  callGetAllMotorDetailsApi,
  callGetDashboardDataApi,
  callGetHotLeadsCategoryDataApi,
  callGetScoreMainApi,
  callGetVehicleFastTagDetailsApi,
  getDashboardData,
} from '@/api';
import { reply } from '@/api/testReply';
import { action, StoreProvider, store } from '..';
import { getDashboardDataAsyncAction, resetStore } from '../actions';
import { homeAction, reloadHome } from '../slices/home';
import { motorAction } from '../slices/motor';
import { permissionAction } from '../slices/permission';
import {
  type LoadStatus,
  useFastTagDataHook,
  useGetAllMotorDataHook,
  useGetCreditScoreDataHook,
  useGetDashboardDataHook,
  useHotLeadCategoryDataHook,
  usePDMSFullDataHook,
} from '.';

jest.mock('@/api', () => ({
  callGetAllMotorDetailsApi: jest.fn(),
  callGetDashboardDataApi: jest.fn(),
  callGetHotLeadsCategoryDataApi: jest.fn(),
  callGetScoreMainApi: jest.fn(),
  callGetVehicleFastTagDetailsApi: jest.fn(),
  getDashboardData: jest.fn(),
}));

jest.mock('@/platform/appState', () => {
  const listeners = new Set<() => void>();
  const onChange = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  return {
    appState: { current: () => 'active', onChange },
    comeBack: () => listeners.forEach((listener) => void listener()),
  };
});
const comeBack = () => act(async () => jest.requireMock('@/platform/appState').comeBack());

const MINUTE = 60_000;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const show = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: StoreProvider });

/** Answers each call after a second. */
const answering = (call: unknown, answer: () => unknown) =>
  (call as jest.Mock).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return answer();
  });
const fail = () => {
  throw { message: 'no' };
};

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  store.dispatch(permissionAction.stateChange({ appOpenTimeStamp: Date.now() - MINUTE }));
});
afterEach(() => {
  jest.resetAllMocks();
  jest.useRealTimers();
});

describe('the home data', () => {
  const load = callGetDashboardDataApi;
  const status = { loading: false, hasError: false };

  test('is requested once for all screens that show it, and again when it has become stale', async () => {
    answering(load, () => reply({ id: 1 }));
    const screens = [1, 2, 3].map(() => show(() => useGetDashboardDataHook()));
    await wait(500);
    expect(screens.map(({ result }) => result.current[0].loading)).toEqual([true, true, true]);
    await wait(500);
    expect(load).toHaveBeenCalledTimes(1);
    for (const { result } of screens) expect(result.current[0]).toMatchObject({ ...status, data: { id: 1 } });

    await wait(MINUTE);
    show(() => useGetDashboardDataHook());
    expect(load).toHaveBeenCalledTimes(1);
    await act(async () => store.dispatch(homeAction.stateChange({ lastDashboardLoaded: 0 })));
    await wait(1000);
    expect(load).toHaveBeenCalledTimes(2);
    await act(async () => store.dispatch(permissionAction.stateChange({ appOpenTimeStamp: Date.now() + 1 })));
    show(() => useGetDashboardDataHook());
    expect(load).toHaveBeenCalledTimes(3);
  });

  test('reports a failure until data has come, whichever caller loaded it', async () => {
    answering(load, fail);
    const { result } = show(() => useGetDashboardDataHook());
    await wait(1000);
    expect(result.current[0]).toMatchObject({ loading: false, hasError: true, isFirstTime: true });

    answering(load, () => reply({ id: 2 }));
    act(() => void result.current[1]());
    expect(result.current[0]).toMatchObject({ loading: true, hasError: false });
    answering(load, fail);
    await wait(1000);
    expect(result.current[0]).toMatchObject({ ...status, data: { id: 2 } });

    act(() => void result.current[1]());
    // The old data stays drawn, even if newer data fails to load.
    expect(result.current[0]).toMatchObject({ ...status, reloadStatus: { loading: true, hasError: false } });
    await wait(1000);
    expect(result.current[0]).toMatchObject({ ...status, reloadStatus: { loading: false, hasError: true } });
    await act(async () => store.dispatch(reloadHome()));
    expect(result.current[0]).toMatchObject({ ...status, lastLoaded: 0, data: { id: 2 } });
    await wait(1000);
    answering(load, () => reply({ id: 3 }));
    act(() => void getDashboardDataAsyncAction());
    await wait(1000);
    expect(result.current[0]).toMatchObject({ ...status, data: { id: 3 } });
  });

  test('is requested again after a failure as soon as it is marked as stale', async () => {
    answering(load, fail);
    const screens = [1, 2].map(() => show(() => useGetDashboardDataHook()));
    await wait(1000);
    // The stamp is 0 already.
    await act(async () => store.dispatch(reloadHome()));
    answering(load, () => reply({ id: 1 }));
    await act(async () => store.dispatch(reloadHome()));
    expect(load).toHaveBeenCalledTimes(2);
    // The second fails as well, and was marked as stale meanwhile.
    await wait(2000);
    for (const { result } of screens) expect(result.current[0]).toMatchObject({ ...status, data: { id: 1 } });
    expect(load).toHaveBeenCalledTimes(3);
  });

  test('marked as stale while it loads, is requested once more, and the first reply does not count as fresh', async () => {
    let id = 0;
    answering(load, () => reply({ id: ++id }));
    const screens = [1, 2].map(() => show(() => useGetDashboardDataHook()));
    await wait(500);
    // The mark of another data set has no effect.
    await act(async () => store.dispatch(homeAction.stateChange({ lastLayoutLoaded: 0 })));
    await act(async () => store.dispatch(reloadHome()));
    expect(load).toHaveBeenCalledTimes(1);
    await wait(500);
    for (const { result } of screens) expect(result.current[0].lastLoaded).toBe(0);
    await wait(1000);
    expect(load).toHaveBeenCalledTimes(2);
    for (const { result } of screens) expect(result.current[0]).toMatchObject({ ...status, data: { id: 2 } });
    await wait(500);
    await act(async () => store.dispatch(homeAction.stateChange({ lastLayoutLoaded: 0 })));
    expect(load).toHaveBeenCalledTimes(2);
  });

  test('ages while nothing happens, and is requested when the user returns to the app', async () => {
    answering(load, () => reply({ id: 1 }));
    show(() => useGetDashboardDataHook());
    await wait(1000);
    await comeBack();
    expect(load).toHaveBeenCalledTimes(1);
    await wait(2 * MINUTE);
    await comeBack();
    expect(load).toHaveBeenCalledTimes(2);
  });

  test('waits for half a minute, and an old answer that comes last is not what stays', async () => {
    const answers: ((answer: never) => void)[] = [];
    jest.mocked(load).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
    const answer = (call: number, id: number) => act(async () => answers[call]!(reply({ id }) as never));
    const { result } = show(() => useGetDashboardDataHook());
    await wait(MINUTE / 2);
    expect(result.current[0]).toMatchObject({ loading: false, hasError: true });
    act(() => void result.current[1]());
    await answer(1, 2);
    expect(result.current[0]).toMatchObject({ ...status, data: { id: 2 } });
    await answer(0, 1);
    await answer(2, 3);
    expect(result.current[0]).toMatchObject({ ...status, data: { id: 3 } });
  });

  test('is requested for the next user, although the last user’s request has no answer yet', async () => {
    answering(load, () => reply({ id: 1 }));
    const screen = show(() => useGetDashboardDataHook());
    screen.unmount();
    act(() => resetStore());
    show(() => useGetDashboardDataHook());
    expect(load).toHaveBeenCalledTimes(2);
  });
});

test.each<[string, unknown, () => readonly [LoadStatus, unknown]]>([
  ['the home data', callGetDashboardDataApi, useGetDashboardDataHook],
  ['the vehicles', callGetAllMotorDetailsApi, useGetAllMotorDataHook],
  ['the lead categories', callGetHotLeadsCategoryDataApi, useHotLeadCategoryDataHook],
])('%s: all screens share the outcome of the very first load', async (_, call, useData) => {
  answering(call, fail);
  const screens = [1, 2].map(() => show(() => useData()));
  const seen = () => screens.map(({ result }) => [result.current[0].loading, result.current[0].hasError]);
  await wait(500);
  expect(seen()).toEqual(Array(2).fill([true, false]));
  await wait(500);
  expect(seen()).toEqual(Array(2).fill([false, true]));
  expect(call).toHaveBeenCalledTimes(1);
});

test('the home and the credit score, reloaded twice in a row, come to rest', async () => {
  answering(callGetDashboardDataApi, () => reply({ id: 1 }));
  answering(callGetScoreMainApi, () => reply({ creditData: null }));
  show(() => [useGetDashboardDataHook(), useGetCreditScoreDataHook()]);
  await wait(3000);
  for (const _ of [1, 2]) {
    await act(async () => store.dispatch(reloadHome()));
    await wait(200);
  }
  await wait(20_000);
  for (const call of [callGetDashboardDataApi, callGetScoreMainApi]) expect(call).toHaveBeenCalledTimes(3);
});

describe('the policy summary', () => {
  const markAsStale = () => act(async () => store.dispatch(action.dashboardDataAction.reloadDashboardData()));

  test('is loaded on the first show, and once more if it was marked as stale on its way', async () => {
    let policyCount = 0;
    answering(getDashboardData, () => reply({ policyCount: ++policyCount }));
    store.dispatch(action.dashboardDataAction.fetchDashboardDataSuccess({}));
    const { result } = show(() => usePDMSFullDataHook());
    expect(result.current[0].reloadStatus.loading).toBe(true);
    await markAsStale();
    await wait(1000);
    expect(result.current[0]).toMatchObject({ reloadStatus: { loading: true }, lastLoaded: 0 });
    await wait(5000);
    expect(result.current[0]).toMatchObject({ reloadStatus: { loading: false }, data: { policyCount: 2 } });
    expect(result.current[0].lastLoaded).toBeGreaterThan(0);
    expect(getDashboardData).toHaveBeenCalledTimes(2);
  });

  test('keeps the old data after a failure, and is not requested at each turn', async () => {
    answering(getDashboardData, () => reply({}));
    const { result } = show(() => usePDMSFullDataHook());
    await wait(1000);
    answering(getDashboardData, () => ({ message: 'no' }));
    await wait(10 * MINUTE);
    for (const _ of [1, 2, 3]) {
      await comeBack();
      await wait(5000);
    }
    expect(getDashboardData).toHaveBeenCalledTimes(2);
    expect(result.current[0]).toMatchObject({ reloadStatus: { loading: false, hasError: true }, data: {} });
    await wait(MINUTE);
    await comeBack();
    expect(getDashboardData).toHaveBeenCalledTimes(3);
  });
});

test('the FASTag is loaded for each selected vehicle that has none', async () => {
  const load = jest.mocked(callGetVehicleFastTagDetailsApi);
  load.mockImplementation(async ({ vehicleId }) => reply({ vehicleId }));
  store.dispatch(motorAction.stateChange({ selectVehicleId: 1, fastagDetailsResponse: [{ vehicleId: 1 }] }));
  const { result } = show(() => useFastTagDataHook());
  await wait(0);
  expect(load).not.toHaveBeenCalled();
  for (const selectVehicleId of [2, 3]) {
    await act(async () => store.dispatch(motorAction.stateChange({ selectVehicleId })));
    await wait(0);
    expect(load).toHaveBeenLastCalledWith({ vehicleId: selectVehicleId });
    expect(result.current[0]).toMatchObject({ loading: false, data: { vehicleId: selectVehicleId } });
  }
  expect(load).toHaveBeenCalledTimes(2);
});
