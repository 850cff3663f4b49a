import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  callGetDigilockerSyncDetailsApi,
  callGetDigilockerSyncStatusApi,
  getDigiLockerData,
  getSyncStatus,
} from '@/api';
import { appNotification } from '@/api/appNotification';
import { events } from '@/platform/services';
import { StoreProvider } from '@/store';
import { useScreenFocus } from '../../useScreenFocus';
import { type DigiLockerOptions, useDigiLocker } from './useDigiLocker';

jest.mock('@/api/appNotification');
jest.mock('@/api', () => ({
  ...jest.requireActual('@/api'),
  getDigiLockerData: jest.fn(),
  getSyncStatus: jest.fn(),
  callGetDigilockerSyncDetailsApi: jest.fn(),
  callGetDigilockerSyncStatusApi: jest.fn(),
}));
jest.mock('../../useScreenFocus');

const reply = (data: unknown, status = 200) => ({ status, data: { status: 1, message: '', data } }) as never;
const link = (id: string) => reply({ transaction_id: id, link: `https://consent/${id}` });
const answer = (syncStatus?: string) => reply({ syncStatus });
const ask = jest.mocked(getSyncStatus);
const focus = (isFocused: boolean) => jest.mocked(useScreenFocus).mockReturnValue(isFocused);

const onSynced = jest.fn();
const onDenied = jest.fn();
const open = (options: Partial<DigiLockerOptions> = {}) =>
  renderHook(() => useDigiLocker({ onSynced, onDenied, ...options }), {
    wrapper: ({ children }: { children: ReactNode }) => <StoreProvider>{children}</StoreProvider>,
  });
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const answersTold = () => events.filter(({ name }) => name.endsWith('DigiLocker_access_status'));

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  events.length = 0;
  focus(true);
  jest.mocked(getDigiLockerData).mockResolvedValueOnce(link('one')).mockResolvedValueOnce(link('two'));
  ask.mockResolvedValue(answer());
});
afterEach(() => jest.useRealTimers());

test('asks every five seconds, through failures and other states, until the user has allowed it', async () => {
  const { result } = open({ familyMemberId: 7, vehicleId: 5, eventPrefix: 'Onboarding_' });
  await act(result.current.start);
  expect(getDigiLockerData).toHaveBeenCalledWith(7, 5);
  expect(result.current.consent?.link).toBe('https://consent/one');
  await pass(4999);
  expect(ask).not.toHaveBeenCalled();
  ask.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(answer('PENDING'));
  await pass(1);
  await pass(5000);
  ask.mockResolvedValueOnce(answer('SYNCED'));
  await pass(5000);
  expect(ask.mock.calls).toEqual([['one'], ['one'], ['one']]);
  expect(onSynced).toHaveBeenCalledTimes(1);
  expect(result.current.consent).toBeUndefined();
  expect(answersTold()).toEqual([
    expect.objectContaining({
      name: 'Onboarding_DigiLocker_access_status',
      attributes: { DigiLocker_id: 'one', Status: 'Allow' },
    }),
  ]);
  await pass(20_000);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('of several replies under way the first answer counts, and none after going back', async () => {
  const replies: ((status: string) => void)[] = [];
  ask.mockImplementation(() => new Promise((resolve) => replies.push((status) => resolve(answer(status)))));
  const { result } = open();
  await act(result.current.start);
  await pass(15_000);
  expect(replies).toHaveLength(3);
  await act(async () => {
    replies[1]!('DENIED');
    replies[0]!('SYNCED');
    replies[2]!('DENIED');
  });
  expect([onDenied.mock.calls.length, onSynced.mock.calls.length, answersTold().length]).toEqual([1, 0, 1]);

  await act(result.current.start);
  expect(result.current.consent?.transaction_id).toBe('two');
  await pass(5000);
  act(result.current.stop);
  await act(async () => replies[3]!('SYNCED'));
  await pass(20_000);
  expect([onSynced.mock.calls.length, answersTold().length, replies.length]).toEqual([0, 1, 4]);
});

test('a link that comes after going back opens nothing, and a failed request shows a message', async () => {
  let arrive = () => {};
  jest.mocked(getDigiLockerData).mockReset();
  jest.mocked(getDigiLockerData).mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(link('late')))));
  const { result } = open();
  act(() => {
    result.current.start();
    result.current.start();
  });
  expect([result.current.loading, jest.mocked(getDigiLockerData).mock.calls.length]).toEqual([true, 1]);
  act(result.current.stop);
  await act(async () => arrive());
  expect(result.current).toMatchObject({ loading: false, hasError: false });
  expect(result.current.consent).toBeUndefined();

  for (const unusable of [reply(null, 500), reply({ link: 'https://consent/without-id' })]) {
    jest.mocked(getDigiLockerData).mockResolvedValueOnce(unusable);
    await act(result.current.start);
    expect(result.current).toMatchObject({ loading: false, hasError: true });
    expect(result.current.consent).toBeUndefined();
    expect(appNotification).toHaveBeenLastCalledWith('error', expect.any(String), expect.any(String));
  }
});

test('the quick way asks at once and again after each reply, one question at a time, while the screen is in front', async () => {
  const quickAsk = jest.mocked(callGetDigilockerSyncStatusApi);
  let answerNow = () => {};
  jest.mocked(callGetDigilockerSyncDetailsApi).mockResolvedValue(link('quick'));
  quickAsk.mockImplementation(() => new Promise((resolve) => (answerNow = () => resolve(answer()))));
  const { result, rerender } = open({ isQuick: true });
  await act(result.current.start);
  await pass(10_000);
  expect(quickAsk).toHaveBeenCalledTimes(1);
  await act(async () => answerNow());
  await pass(599);
  expect(quickAsk).toHaveBeenCalledTimes(1);
  await pass(1);
  expect(quickAsk).toHaveBeenCalledTimes(2);
  focus(false);
  rerender({});
  await act(async () => answerNow());
  await pass(10_000);
  expect(quickAsk).toHaveBeenCalledTimes(2);
  quickAsk.mockResolvedValue(answer('SYNCED'));
  focus(true);
  rerender({});
  await pass(0);
  expect(onSynced).toHaveBeenCalledTimes(1);
});
