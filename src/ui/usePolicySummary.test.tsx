import { act, renderHook } from '@testing-library/react-native';
import { getFamilyDashboardData } from '@/api';
import { reply } from '@/api/testReply';
import { moveClock } from '@/common/clock';
import { action, StoreProvider, store } from '@/store';
import { usePolicySummary } from './usePolicySummary';

jest.mock('@/api', () => ({ ...jest.requireActual('@/api'), getFamilyDashboardData: jest.fn() }));

afterEach(() => moveClock(0));

test("a member's old summary is loaded again when a screen shows it", async () => {
  jest.mocked(getFamilyDashboardData).mockResolvedValue(reply({ policyPending: null }));
  const held = { data: {}, familyMemberId: 7 };
  store.dispatch(action.familyDashboardDataAction.fetchFamilyDashboardDataSuccess(held));
  const open = async () => {
    const { result, unmount } = renderHook(() => usePolicySummary(7), { wrapper: StoreProvider });
    await act(async () => undefined);
    const { data } = result.current;
    unmount();
    return data;
  };
  expect(await open()).toEqual({});
  expect(getFamilyDashboardData).not.toHaveBeenCalled();
  moveClock(400_000);
  expect(await open()).toEqual({ policyPending: null });
  await open();
  expect(getFamilyDashboardData).toHaveBeenCalledTimes(1);
});
