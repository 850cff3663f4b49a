import type { PaymentStatusRecord } from '@/api/types/payments';
import { billsIn, isUnpaid } from '@/common/rules/bills';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { BillPaymentsRoutes } from '@/navigation/params/bill-payments';
import { callTrackEvent } from '@/platform/analytics';
import { action, store } from '@/store';
import { offerNotifications, reloadPolicies, reloadVehicles } from '@/store/actions';
import {
  fetchUpcomingPayments,
  getUpcomingInsurancePaymentsFamilyActions,
  getUpcomingPaymentsActions,
  paymentHistoryActions,
  policyJourneyActions,
  policyRenewStatusActions,
} from '@/store/slices/bills';
import { initiateFastagRechargeActions } from '@/store/slices/fastag';

type Checkout = BillPaymentsRoutes['PaymentHandlerScreen'];

const PROMPT_AFTER = 1000;

/** Takes a paid bill out of the store, so that no screen offers it again. */
function takeOut(upcomingPaymentsId: Checkout['upcomingPaymentsId']) {
  const held = store.getState().upcomingPayments.data;
  const payments = held?.data?.payments?.map((group) => ({
    ...group,
    bills: group.bills?.filter((bill) => bill.upcomingPaymentsId !== upcomingPaymentsId),
  }));
  if (!held || !payments) return;
  const data = { ...held.data, payments };
  store.dispatch(getUpcomingPaymentsActions.fetchUpcomingPaymentsSuccess({ ...held, data }));
}

/** Drops the due premiums and the accounts. The screens load them again. */
function forgetDueBills() {
  store.dispatch(getUpcomingInsurancePaymentsFamilyActions.reset());
  store.dispatch(paymentHistoryActions.reset());
}

function forgetTag({ order }: Checkout) {
  if (!order.fastag) return;
  store.dispatch(initiateFastagRechargeActions.reset());
  reloadVehicles();
}

const isDue = ({ upcomingPaymentsId }: Checkout) =>
  billsIn(store.getState().upcomingPayments.data?.data?.payments).some(
    (bill) => bill.upcomingPaymentsId === upcomingPaymentsId,
  );

/** Loads the bills, and gives whether this one has gone from them: it was paid meanwhile, maybe on another phone. */
export async function hasGone(checkout: Checkout) {
  const wasDue = isDue(checkout);
  const reply = await store.dispatch(fetchUpcomingPayments());
  return reply?.status === 200 && wasDue && !isDue(checkout);
}

/** For a checkout that was left early: the bill may be paid by now, so bills and balance load again. */
export async function checkDueBills(checkout: Checkout) {
  forgetTag(checkout);
  forgetDueBills();
  // Otherwise the policy's page goes on offering its premium.
  if (await hasGone(checkout)) store.dispatch(policyRenewStatusActions.reset());
}

/** Drops the stored bills, policies and tags that a payment has made old. The screens load them again. */
function forget(checkout: Checkout, response: PaymentStatusRecord) {
  const { dispatch } = store;
  const { upcomingPaymentsId } = checkout;
  forgetTag(checkout);
  if (isUnpaid(response)) return;
  dispatch(policyRenewStatusActions.reset());
  forgetDueBills();
  // The policy now runs longer.
  if (response.isInsurance) reloadPolicies();
  // A plan may have been the recharge that was due.
  if (upcomingPaymentsId == null) void dispatch(fetchUpcomingPayments());
  else takeOut(upcomingPaymentsId);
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
  forget(checkout, response);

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
