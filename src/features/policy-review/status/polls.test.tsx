import { act, renderHook } from '@testing-library/react-native';
import { callPolicySyncCurrentSyncCountApi, callPolicySyncStatusApi } from '@/api';
import { reply } from '@/api/testReply';
import type { SyncEntry } from '@/api/types/policyImports';
import { StoreProvider } from '@/store';
import { resetStore } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { useActionCounts } from './useActionCounts';
import { useImportStatus } from './useImportStatus';

jest.mock('@/api', () => ({ callPolicySyncStatusApi: jest.fn(), callPolicySyncCurrentSyncCountApi: jest.fn() }));
jest.mock('@/ui/useScreenFocus', () => ({ useScreenFocus: jest.fn() }));

const status = jest.mocked(callPolicySyncStatusApi);
const counts = jest.mocked(callPolicySyncCurrentSyncCountApi);
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const later = <Value,>(value: Value) => new Promise<Value>((resolve) => setTimeout(() => resolve(value), 3000));

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  jest.mocked(useScreenFocus).mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

test('the imports are asked for a period after each answer, and only in front', async () => {
  status.mockImplementation(() => later(reply({ refreshFrequency: 20 })) as never);
  const { result, rerender } = renderHook(useImportStatus, { wrapper: StoreProvider });
  expect(result.current.dataStatus.loading).toBe(true);
  await wait(3);
  expect(result.current).toMatchObject({ data: { refreshFrequency: 20 }, isResting: true });
  await wait(18);
  expect(status).toHaveBeenCalledTimes(1);

  status.mockImplementation(() => later(0).then(() => Promise.reject({ message: '' })));
  await wait(3);
  expect(status).toHaveBeenCalledTimes(2);
  // The timer starts this load: only its failure is shown, and the older data stays.
  expect(result.current.dataStatus).toEqual({ loading: false, hasError: false });
  await wait(3);
  expect(result.current).toMatchObject({ data: { refreshFrequency: 20 }, dataStatus: { hasError: true } });

  jest.mocked(useScreenFocus).mockReturnValue(false);
  rerender({});
  await wait(60);
  expect(status).toHaveBeenCalledTimes(2);
  jest.mocked(useScreenFocus).mockReturnValue(true);
  rerender({});
  await wait(0);
  expect(status).toHaveBeenCalledTimes(3);
  await wait(5);
  for (const isFocused of [false, true]) {
    jest.mocked(useScreenFocus).mockReturnValue(isFocused);
    rerender({});
  }
  expect(status).toHaveBeenCalledTimes(4);
});

test('what waits is counted until the import says that nothing does', async () => {
  const entry = {
    id: 'a@b.example',
    eventId: 'E1',
    syncId: 'S1',
    syncType: 'Email',
    actionRequired: true,
  } as SyncEntry;
  counts.mockImplementation(() => later(reply({ policyActionRequiredCount: 3 })) as never);
  const { result, rerender } = renderHook(useActionCounts, { wrapper: StoreProvider, initialProps: entry });
  await wait(1);
  // A new status arrives during the load: the running request serves for it too.
  rerender({ ...entry });
  await wait(3);
  expect(result.current).toEqual({ policies: 3, people: 0, isLoading: false });
  await wait(28);
  expect(counts).toHaveBeenCalledTimes(1);
  await wait(2);
  expect(counts).toHaveBeenCalledTimes(2);

  // On another screen the user may have done some of it. After a failed load the stored numbers are shown.
  await wait(3);
  counts.mockImplementation(() => later(0).then(() => Promise.reject({ message: '' })));
  for (const isFocused of [false, true]) {
    jest.mocked(useScreenFocus).mockReturnValue(isFocused);
    rerender({ ...entry });
  }
  expect(result.current).toEqual({ policies: 0, people: 0, isLoading: true });
  await wait(3);
  expect(result.current).toEqual({ policies: 3, people: 0, isLoading: false });

  rerender({ ...entry, actionRequired: false });
  await wait(90);
  expect(result.current).toEqual({ policies: 0, people: 0, isLoading: false });
  expect(counts).toHaveBeenCalledTimes(3);
});
