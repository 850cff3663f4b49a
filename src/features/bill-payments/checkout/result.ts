import type { PaymentStatusRecord } from '@/api/types/payments';
import { navigate } from '@/navigation/navigation';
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
import { billsIn } from '@/ui/payments/PaymentCarousel';

type Checkout = BillPaymentsRoutes['PaymentHandlerScreen'];

const PROMPT_AFTER = 1000;

/** The bill that is paid must be offered nowhere any more. */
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

/** Both load again where they are shown. */
function forgetDueBills() {
  store.dispatch(getUpcomingInsurancePaymentsFamilyActions.reset());
  store.dispatch(paymentHistoryActions.reset());
}

function forgetTag({ order }: Checkout) {
  if (!order.fastag) return;
  store.dispatch(initiateFastagRechargeActions.reset());
  reloadVehicles();
}

/** Who leaves the checkout early may have paid: the bill must not be offered again, nor the old balance shown. */
export async function checkDueBills(checkout: Checkout) {
  const { upcomingPaymentsId } = checkout;
  forgetTag(checkout);
  const isDue = () =>
    billsIn(store.getState().upcomingPayments.data?.data?.payments).some(
      (bill) => bill.upcomingPaymentsId === upcomingPaymentsId,
    );
  const wasDue = isDue();
  forgetDueBills();
  const reply = await store.dispatch(fetchUpcomingPayments());
  // The page of a policy goes on offering its premium otherwise.
  if (reply?.status === 200 && wasDue && !isDue()) store.dispatch(policyRenewStatusActions.reset());
}

/** What the app holds of bills, policies and tags is out of date now, and loads again where it is shown. */
function forget(checkout: Checkout, { paymentStatus, isInsurance }: PaymentStatusRecord) {
  const { dispatch } = store;
  const { upcomingPaymentsId } = checkout;
  forgetTag(checkout);
  if (paymentStatus === 'Failed' || paymentStatus === 'Refunded') return;
  dispatch(policyRenewStatusActions.reset());
  forgetDueBills();
  // The policy runs longer now.
  if (isInsurance) reloadPolicies();
  // A plan may have been the recharge that was due.
  if (upcomingPaymentsId == null) void dispatch(fetchUpcomingPayments());
  else takeOut(upcomingPaymentsId);
}

const offerReminders = () =>
  offerNotifications('Receive timely updates on your insurance renewals & bill payments', { after: PROMPT_AFTER });

/** Opens what tells of a payment that has come to its end, whichever that is. */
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
    store.dispatch(policyJourneyActions.policyJourneyDetails(policyJourneyDetails));
    store.dispatch(policyJourneyActions.completePolicyJourney(response));
    navigate('BharatBillPayNavigator', { screen: 'AddMemberPayment' });
  } else if (checkout.order.fastag) {
    navigate('FastagPaymentSuccess', { response, vehicleId: checkout.vehicleId });
  } else {
    navigate('BharatBillPayNavigator', { screen: 'PaymentReceipt', params: { response, transaction: true } });
  }
}
