import { getUpcomingPayments } from '@/api';
import type { DueBill, PaymentStatusRecord } from '@/api/types/payments';
import { inTime } from '@/common/inTime';
import { billName, isUnpaid } from '@/common/rules/bills';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { BillPaymentsRoutes } from '@/navigation/params/bill-payments';
import { callTrackEvent } from '@/platform/analytics';
import { action, store } from '@/store';
import { offerNotifications, renewDue } from '@/store/actions';
import { getUpcomingPaymentsActions, policyJourneyActions } from '@/store/slices/bills';

type Checkout = BillPaymentsRoutes['PaymentHandlerScreen'];

const PROMPT_AFTER = 1000;

/** Takes a paid bill out of the store, so that no screen offers it again. */
function takeOut({ pays }: Checkout) {
  const held = store.getState().upcomingPayments.data;
  const payments = held?.data?.payments?.map((group) => ({
    ...group,
    bills: group.bills?.filter((bill) => billName(bill) !== pays),
  }));
  if (!held || !payments) return;
  const data = { ...held.data, payments };
  store.dispatch(getUpcomingPaymentsActions.fetchUpcomingPaymentsSuccess({ ...held, data }));
}

/** Whether a bill has gone from the due ones since they were last loaded: it was paid meanwhile, maybe on another phone. */
export async function hasGone({ pays }: Checkout) {
  const isDue = (bill: DueBill) => billName(bill) === pays;
  const held = store.getState().upcomingPayments.data?.data?.payments;
  // A recharge is never among them, and needn't wait for them.
  if (!held?.some(({ bills }) => bills?.some(isDue))) return false;
  const reply = await inTime(getUpcomingPayments());
  const payments = reply?.status === 200 ? reply.data.data?.payments : undefined;
  // A missing list doesn't say what is gone.
  return !!payments?.every(({ bills }) => bills && !bills.some(isDue));
}

const offerReminders = () =>
  offerNotifications('Receive timely updates on your insurance renewals & bill payments', { after: PROMPT_AFTER });

/** Reports a payment that has ended, and opens the screen with its result. */
export function showResult(checkout: Checkout, response: PaymentStatusRecord) {
  const { accountName, amount, billPeriod, paymentStatus, policyJourneyDetails } = response;
  const isFailure = paymentStatus === 'Failed';
  callTrackEvent(isFailure ? 'Payment Failed' : 'Payment Succesful', {
    'Bill name': accountName,
    'Bill price': amount,
    'Bill duration': billPeriod,
    'Bill payment status': paymentStatus,
  });
  if (!isFailure) offerReminders();
  store.dispatch(action.paymentHandlerAction.forgetCheckout(checkout.transactionId));
  if (!isUnpaid(response)) takeOut(checkout);
  renewDue(checkout);

  if (paymentStatus === 'Success' && policyJourneyDetails?.policyNumber) {
    // Its policy gets a form of its own, or one that is still being filled in for another payment would go on with this one.
    store.dispatch(action.addPolicyAction.initiatePolicyDetail({}));
    store.dispatch(policyJourneyActions.policyJourneyDetails(policyJourneyDetails));
    store.dispatch(policyJourneyActions.completePolicyJourney(response));
    navigate('BharatBillPayNavigator', { screen: 'AddMemberPayment' });
  } else if (checkout.order.fastag) {
    const { vehicleId } = checkout;
    if (!isUnpaid(response)) {
      // Going back leads to the club, and not to the form, which would offer the same amount again.
      leaveScreen();
      navigate('MotorHome', { vehicleId });
    }
    navigate('FastagPaymentSuccess', { response, vehicleId });
  } else {
    navigate('BharatBillPayNavigator', { screen: 'PaymentReceipt', params: { response, transaction: true } });
  }
}
