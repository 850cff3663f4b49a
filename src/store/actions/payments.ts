import { type ApiError, callGetPaymentStatusApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { now } from '@/common/clock';
import { billAmount, isUnpaid } from '@/common/rules/bills';
import { store } from '..';
import { showFailure } from '../notices';
import { type Checkouts, paymentHandlerAction } from '../slices/bills';
import { dispatch } from './request';

type Checkout = Checkouts[string]['checkout'];

const DAY = 86_400_000;
/** In milliseconds: the bank takes no money for an older order. */
const ORDER_AGE = 30 * 60_000;

/** The checkouts of the last day whose result the user hasn't seen. */
const unheard = () =>
  Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY);

/** Keeps an order until its result is seen. `about` says what it pays. */
export function noteOrder(about: string, checkout: Checkout) {
  const order = { openedAt: now(), checkout };
  const checkouts = { ...Object.fromEntries(unheard()), [`${about}${checkout.transactionId}`]: order };
  dispatch(paymentHandlerAction.stateChange({ checkouts }));
}

/** No answer came, or the back-end was too busy for one. Any other failure says that it knows nothing of the order. */
const isNoAnswer = ({ code, response }: ApiError) =>
  response ? response.status >= 500 || [408, 429].includes(response.status) : Boolean(code);

/** How a payment ended, or nothing while the back-end doesn't know. Rejects if it can't be asked. */
async function askResult({ transactionId }: Checkout) {
  const reply = await callGetPaymentStatusApi(transactionId, true).catch((failure: ApiError) => {
    if (isNoAnswer(failure)) throw failure;
    return undefined;
  });
  const result = reply?.data.data;
  return (result?.paymentStatus || 'Pending') === 'Pending' ? undefined : result;
}

/**
 * An earlier order for the same thing that was paid, which then has its result, or that can still be paid. A second one
 * would take the money twice, while the bank takes the same order only once, however often its page opens. Shows a
 * failure and rejects with it if the back-end can't be asked.
 */
export async function earlierOrder(about: string) {
  let open: { checkout: Checkout; result?: PaymentStatusRecord } | undefined;
  for (const [key, { checkout, openedAt }] of unheard()) {
    if (!key.startsWith(about)) continue;
    const result = await askResult(checkout).catch((failure: ApiError) => {
      showFailure(failure);
      throw failure;
    });
    if (result && !isUnpaid(result)) return { checkout, result };
    if (result) dispatch(paymentHandlerAction.forgetCheckout(checkout.transactionId));
    else if (now() - openedAt < ORDER_AGE) open = { checkout };
    else dispatch(paymentHandlerAction.noteTold(key));
  }
  return open;
}

/** Says how a payment ended whose result the app has missed: the phone has ended the app, or the bank took its time. */
export async function tellMissedResult() {
  for (const [key, { checkout, isTold }] of unheard()) {
    const result = isTold ? undefined : await askResult(checkout).catch(() => undefined);
    // The receipt may have opened meanwhile.
    const held = store.getState().paymentHandlerState.checkouts[key];
    if (!result || !held || held.isTold) continue;
    const { amount, billerName, accountName } = result;
    const subject = [amount && billAmount(amount), billerName ?? accountName].filter(Boolean).join(' to ');
    if (isUnpaid(result)) appNotification('error', 'Your payment did not go through', subject);
    else appNotification('success', 'Your payment was made', subject);
    dispatch(paymentHandlerAction.noteTold(key));
    // A second message would replace this one. It is said the next time.
    return;
  }
}
