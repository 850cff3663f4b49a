import { type ApiError, callGetPaymentStatusApi, getUpcomingPayments } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { now } from '@/common/clock';
import { inTime, PATIENCE } from '@/common/inTime';
import { billAmount, billName, billsIn, isUnpaid } from '@/common/rules/bills';
import { decisive, type EarlierOrder } from '@/common/rules/earlierOrder';
import { store } from '..';
import {
  type Checkouts,
  fetchUpcomingPayments,
  getUpcomingInsurancePaymentsFamilyActions,
  getUpcomingPaymentsActions,
  paymentHandlerAction,
  paymentHistoryActions,
  policyRenewStatusActions,
} from '../slices/bills';
import { reloadVehicles } from './motor';
import { reloadPolicies } from './policies';
import { dispatch } from './request';

type Checkout = Checkouts[string]['checkout'];

const DAY = 86_400_000;
/** In milliseconds: the bank takes no money for an older order. */
const ORDER_AGE = 30 * 60_000;
/** In milliseconds: how long a new payment waits for news of one that was given up. */
const A_MOMENT = 3000;

/** The orders of the last day whose result the user may not know. */
const unheard = () =>
  Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY);

/** Keeps an order until the user knows its result. It takes the place of the earlier ones for the same thing. */
export function noteOrder(checkout: Checkout) {
  const checkouts = Object.fromEntries(unheard());
  for (const [id, order] of Object.entries(checkouts)) {
    if (order.checkout.pays === checkout.pays) checkouts[id] = { ...order, isGivenUp: true };
  }
  checkouts[checkout.transactionId] = { openedAt: now(), checkout };
  dispatch(paymentHandlerAction.stateChange({ checkouts }));
  dispatch(paymentHandlerAction.noteListed(store.getState().upcomingPayments.data?.data?.payments));
}

/** No answer came, or the back-end was too busy for one. Any other failure says that it knows nothing of the order. */
export const isNoAnswer = ({ code, response }: ApiError) =>
  response ? response.status >= 500 || [408, 429].includes(response.status) : Boolean(code);

interface Standing extends Pick<EarlierOrder, 'answer'> {
  /** Given once the payment has ended. */
  result?: PaymentStatusRecord;
}

const unknown: Standing = { answer: 'unknown' };

async function standingOf({ transactionId }: Checkout): Promise<Standing> {
  try {
    const result = (await callGetPaymentStatusApi(transactionId, true)).data.data;
    if (!result?.paymentStatus || result.paymentStatus === 'Pending') return { answer: 'pending' };
    return { answer: isUnpaid(result) ? 'refused' : 'paid', result };
  } catch (failure) {
    return isNoAnswer(failure as ApiError) ? unknown : { answer: 'pending' };
  }
}

/** Whether a bill is among the due ones. */
async function isStillDue(pays: string): Promise<EarlierOrder['isDue']> {
  const reply = await inTime(getUpcomingPayments());
  const groups = reply?.status === 200 ? reply.data.data?.payments : undefined;
  if (billsIn(groups).some((bill) => billName(bill) === pays)) return 'yes';
  // A missing list doesn't say what is gone.
  return groups?.every(({ bills }) => bills) ? 'no' : 'unknown';
}

/** The earlier order that keeps a new one from going out, with the step to take instead. */
export async function earlierOrder({ pays, choice }: Pick<Checkout, 'pays' | 'choice'>) {
  const earlier = unheard()
    .map(([, order]) => order)
    .filter(({ checkout }) => checkout.pays === pays);
  // A plan or another sum can be paid however often. A bill can only have gone from the due ones if it stood there.
  const isDue = choice === undefined && earlier.some(({ isListed }) => isListed) ? isStillDue(pays) : 'yes';
  const orders = earlier.map(async ({ checkout, openedAt, isGivenUp = false, isTold = false }) => {
    const endsAt = openedAt + ORDER_AGE;
    const isSame = checkout.choice === choice;
    const isOver = now() >= endsAt;
    // Once the order is over, only the answer tells whether the same has been paid.
    const patience = isGivenUp && !(isSame && isOver) ? A_MOMENT : PATIENCE;
    return {
      ...(await inTime(standingOf(checkout), (standing = unknown) => standing, patience)),
      checkout: { ...checkout, endsAt },
      isSame,
      isOver,
      isGivenUp,
      // A bill is paid only once, so its result is shown again.
      isTold: isTold && choice !== undefined,
      isDue: await isDue,
    };
  });
  const first = decisive(await Promise.all(orders));
  return first?.step === 'order' ? undefined : first;
}

/** Takes a paid bill out of the store, so that no screen offers it again even if no newer list comes. */
function takeOut(pays: string) {
  const held = store.getState().upcomingPayments.data;
  const payments = held?.data?.payments?.map((group) => ({
    ...group,
    bills: group.bills?.filter((bill) => billName(bill) !== pays),
  }));
  if (!held || !payments) return;
  const data = { ...held.data, payments };
  dispatch(getUpcomingPaymentsActions.fetchUpcomingPaymentsSuccess({ ...held, data }));
}

/**
 * Ends the copies of what is due, once something was paid or refused. Their screens load them again. After a payment that was
 * only left, a policy's page keeps its button meanwhile.
 */
export function renewDue({ pays, vehicleId }: Pick<Checkout, 'pays' | 'vehicleId'>, how: 'paid' | 'refused' | 'left') {
  dispatch(getUpcomingInsurancePaymentsFamilyActions.reset());
  dispatch(paymentHistoryActions.reset());
  if (how === 'paid') takeOut(pays);
  if (how !== 'left') dispatch(policyRenewStatusActions.reset());
  void store.dispatch(fetchUpcomingPayments());
  if (vehicleId === undefined) {
    // The policy of a paid premium runs longer.
    if (how !== 'left') reloadPolicies();
    return;
  }
  reloadVehicles();
}

/** Says how a payment ended whose result the app has missed: the phone has ended the app, or the bank took its time. */
export async function tellMissedResult() {
  for (const [id, { checkout, isTold }] of unheard()) {
    const result = isTold ? undefined : (await standingOf(checkout)).result;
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
    renewDue(checkout, isUnpaid(result) ? 'refused' : 'paid');
    // A second message would replace this one. It is said the next time.
    return;
  }
}
