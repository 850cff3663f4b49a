import { appNotification } from '@/api/appNotification';
import * as payments from '@/api/calls/payments';
import { reply } from '@/api/testReply';
import { action, store } from '..';
import { noteOrder, tellMissedResult } from './payments';

jest.mock('@/api/appNotification');

test('each payment that has ended unseen is told once, one at a time, by what was paid to whom', async () => {
  const results: Record<string, object> = {
    A: { paymentStatus: 'Pending', amount: 289 },
    B: { paymentStatus: 'Success', amount: 1500, billerName: 'Kaveri Bank', accountName: 'MH12VF6120' },
    C: { paymentStatus: 'Refunded', amount: 1240.5, accountName: 'Raisina Power' },
  };
  for (const transactionId of Object.keys(results))
    noteOrder({ order: {} as never, transactionId, pays: 'B', amount: 1 });
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockImplementation(async (id) => reply(results[id]));
  for (const _ of [1, 2, 3]) await tellMissedResult();
  expect(jest.mocked(appNotification).mock.calls).toEqual([
    ['success', 'Your payment was made', '₹ 1,500 to Kaveri Bank'],
    ['error', 'Your payment did not go through', '₹ 1,240.50 to Raisina Power'],
  ]);
});

test('a premium that was paid unseen renews the motor club, and the policies of the member who was shown last', async () => {
  const summary = { data: {}, familyMemberId: 331 };
  store.dispatch(action.familyDashboardDataAction.fetchFamilyDashboardDataSuccess(summary as never));
  store.dispatch(action.motorAction.stateChange({ lastAllMotorLoaded: 1 }));
  noteOrder({ order: {} as never, transactionId: 'D', pays: 'D', amount: 1 });
  jest.spyOn(payments, 'callGetPaymentStatusApi').mockResolvedValue(reply({ paymentStatus: 'Success' }));
  await tellMissedResult();
  expect(store.getState().motorState.lastAllMotorLoaded).toBe(0);
  expect(store.getState().familyDashboardData.isLoading).toBe(true);
});
