import { StackActions } from '@react-navigation/native';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { isUnpaid } from '@/common/rules/bills';
import { navigate, navigationRef } from '@/navigation/navigation';
import type { BillPaymentsRoutes } from '@/navigation/params/bill-payments';
import { callTrackEvent } from '@/platform/analytics';
import { action, store } from '@/store';
import { offerNotifications, renewDue } from '@/store/actions';
import { policyJourneyActions } from '@/store/slices/bills';

type Checkout = BillPaymentsRoutes['PaymentHandlerScreen'];

const PROMPT_AFTER = 1000;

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
  renewDue(checkout, isUnpaid(response) ? 'refused' : 'paid');

  if (paymentStatus === 'Success' && policyJourneyDetails?.policyNumber) {
    // Its policy gets a form of its own, or one that is still being filled in for another payment would go on with this one.
    store.dispatch(action.addPolicyAction.initiatePolicyDetail({}));
    store.dispatch(policyJourneyActions.policyJourneyDetails(policyJourneyDetails));
    store.dispatch(policyJourneyActions.completePolicyJourney(response));
    navigate('BharatBillPayNavigator', { screen: 'AddMemberPayment' });
  } else if (checkout.order.fastag) {
    const { vehicleId } = checkout;
    // The club takes the place of the form, which would offer the same amount again on the way back. What lies beneath
    // stays: a link may have opened the form above something half typed.
    if (!isUnpaid(response)) navigationRef.dispatch(StackActions.replace('MotorHome', { vehicleId }));
    navigate('FastagPaymentSuccess', { response, vehicleId });
  } else {
    navigate('BharatBillPayNavigator', { screen: 'PaymentReceipt', params: { response, transaction: true } });
  }
}
