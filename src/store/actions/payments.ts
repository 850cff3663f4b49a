import { type ApiError, callGetPaymentStatusApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { now } from '@/common/clock';
import { billAmount, isUnpaid } from '@/common/rules/bills';
import { store } from '..';
import { showFailure } from '../notices';
import {
  type Checkouts,
  fetchUpcomingPayments,
  getUpcomingInsurancePaymentsFamilyActions,
  paymentHandlerAction,
  paymentHistoryActions,
  policyRenewStatusActions,
} from '../slices/bills';
import { initiateFastagRechargeActions } from '../slices/fastag';
import { reloadVehicles } from './motor';
import { reloadPolicies } from './policies';
import { dispatch } from './request';

type Checkout = Checkouts[string]['checkout'];

const DAY = 86_400_000;
/** In milliseconds: the bank takes no money for an older order. */
const ORDER_AGE = 30 * 60_000;

/** The orders of the last day whose result the user may not know. */
const unheard = () =>
  Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY);

/** Keeps an order until the user knows its result. */
export function noteOrder(checkout: Checkout) {
  const order = { openedAt: now(), checkout };
  const checkouts = { ...Object.fromEntries(unheard()), [checkout.transactionId]: order };
  dispatch(paymentHandlerAction.stateChange({ checkouts }));
}

/** No answer came, or the back-end was too busy for one. Any other failure says that it knows nothing of the order. */
export const isNoAnswer = ({ code, response }: ApiError) =>
  response ? response.status >= 500 || [408, 429].includes(response.status) : Boolean(code);

/** How a payment ended, or nothing while the back-end doesn't know. Rejects if it can't be asked. */
async function askResult({ transactionId }: Checkout) {
  const reply = await callGetPaymentStatusApi(transactionId, true).catch((failure: ApiError) => {
    if (isNoAnswer(failure)) throw failure;
    return undefined;
  });
  const result = reply?.data.data ?? undefined;
  return (result?.paymentStatus || 'Pending') === 'Pending' ? undefined : result;
}

/** An order after which a second one might take money that the user doesn't want to pay. */
export interface EarlierOrder {
  checkout: Checkout;
  /** It was paid. Otherwise it can still be paid. */
  result?: PaymentStatusRecord;
  /** The new order is for the same, so that it isn't needed. Otherwise only the user knows whether he wants both. */
  isSame: boolean;
}

/**
 * Whether something was paid already, or is about to be. The bank takes the same order only once, however often its page
 * opens. Shows a failure and rejects with it if the back-end can't be asked.
 */
export async function earlierOrder({ pays, choice }: Pick<Checkout, 'pays' | 'choice'>) {
  let found: EarlierOrder | undefined;
  for (const [id, { checkout, openedAt, isGivenUp, isTold }] of unheard()) {
    if (checkout.pays !== pays) continue;
    const result = await askResult(checkout).catch((failure: ApiError) => {
      showFailure(failure);
      throw failure;
    });
    const isSame = checkout.choice === choice && !isTold;
    const endsAt = openedAt + ORDER_AGE;
    if (result && isUnpaid(result)) dispatch(paymentHandlerAction.forgetCheckout(id));
    else if (!result && now() >= endsAt) dispatch(paymentHandlerAction.noteCheckout({ id, isGivenUp: true }));
    else if (result && isSame) return { checkout, result, isSame };
    else if (isSame) found = { checkout: { ...checkout, endsAt }, isSame };
    // Whoever has cancelled a payment knows that he makes another one.
    else if (result || !isGivenUp) found ??= { checkout, result, isSame };
  }
  return found;
}

/**
 * Ends the copies of what is due, once something was paid or refused. Their screens load them again. After a payment that was
 * only left (`isLeft`), a policy's page keeps its button meanwhile.
 */
export function renewDue({ vehicleId }: Pick<Checkout, 'vehicleId'>, isLeft = false) {
  dispatch(getUpcomingInsurancePaymentsFamilyActions.reset());
  dispatch(paymentHistoryActions.reset());
  if (!isLeft) dispatch(policyRenewStatusActions.reset());
  void store.dispatch(fetchUpcomingPayments());
  if (vehicleId === undefined) {
    // The policy of a paid premium runs longer.
    if (!isLeft) reloadPolicies();
    return;
  }
  dispatch(initiateFastagRechargeActions.reset());
  reloadVehicles();
}

/** Says how a payment ended whose result the app has missed: the phone has ended the app, or the bank took its time. */
export async function tellMissedResult() {
  for (const [id, { checkout, isTold }] of unheard()) {
    const result = isTold ? undefined : await askResult(checkout).catch(() => undefined);
    // The receipt may have opened meanwhile.
    const held = store.getState().paymentHandlerState.checkouts[id];
    if (!result || !held || held.isTold) continue;
    const { amount, billerName, accountName } = result;
    const subject = [amount && billAmount(amount), billerName ?? accountName].filter(Boolean).join(' to ');
    if (isUnpaid(result)) {
      dispatch(paymentHandlerAction.forgetCheckout(id));
      if (held.isGivenUp) continue;
      appNotification('error', 'Your payment did not go through', subject);
    } else {
      dispatch(paymentHandlerAction.noteCheckout({ id, isTold: true }));
      appNotification('success', 'Your payment was made', subject);
    }
    renewDue(checkout);
    // A second message would replace this one. It is said the next time.
    return;
  }
}
