import { type ApiError, callGetPaymentStatusApi, getUpcomingPayments } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { now } from '@/common/clock';
import { inTime } from '@/common/inTime';
import { billAmount, billName, billsIn, isUnpaid } from '@/common/rules/bills';
import { decisive, type EarlierOrder } from '@/common/rules/earlierOrder';
import { store } from '..';
import { showFailure } from '../notices';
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
/** In milliseconds. Whoever pays another sum waits no longer to learn how a cancelled payment went. */
const A_MOMENT = 3000;

/** The orders of the last day whose result the user may not know. */
const unheard = () =>
  Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY);

/** Keeps an order until the user knows its result. */
export function noteOrder(checkout: Checkout) {
  const dueBills = billsIn(store.getState().upcomingPayments.data?.data?.payments);
  const isListed = dueBills.some((bill) => billName(bill) === checkout.pays);
  const checkouts = {
    ...Object.fromEntries(unheard()),
    [checkout.transactionId]: { openedAt: now(), isListed, checkout },
  };
  dispatch(paymentHandlerAction.stateChange({ checkouts }));
}

/** No answer came, or the back-end was too busy for one. Any other failure says that it knows nothing of the order. */
export const isNoAnswer = ({ code, response }: ApiError) =>
  response ? response.status >= 500 || [408, 429].includes(response.status) : Boolean(code);

interface Standing extends Pick<EarlierOrder, 'answer'> {
  /** Given once the payment has ended. */
  result?: PaymentStatusRecord;
  failure?: ApiError;
}

async function ask({ transactionId }: Checkout): Promise<Standing> {
  try {
    const result = (await callGetPaymentStatusApi(transactionId, true)).data.data;
    if (!result?.paymentStatus || result.paymentStatus === 'Pending') return { answer: 'pending' };
    return { answer: isUnpaid(result) ? 'refused' : 'paid', result };
  } catch (reason) {
    const failure = reason as ApiError;
    return { answer: isNoAnswer(failure) ? 'unknown' : 'pending', failure };
  }
}

/** Whether a bill isn't due any more. A missing list doesn't say what is gone. */
async function isPaidElsewhere(pays: string) {
  const reply = await inTime(getUpcomingPayments());
  const groups = reply?.status === 200 ? reply.data.data?.payments : undefined;
  return !!groups?.every(({ bills }) => bills?.every((bill) => billName(bill) !== pays));
}

/**
 * What keeps a new order from going out: the earlier one, and the step to take instead. All are asked about at once. If
 * nothing can be opened now, the user has read why.
 */
export async function earlierOrder({ pays, choice }: Pick<Checkout, 'pays' | 'choice'>) {
  const earlier = unheard().filter(([, { checkout }]) => checkout.pays === pays);
  const hasGone = earlier.some(([, { isListed }]) => isListed) && isPaidElsewhere(pays);
  const orders = await Promise.all(
    earlier.map(async ([id, { checkout, openedAt, isGivenUp, isTold }]) => {
      const isSame = checkout.choice === choice;
      const endsAt = openedAt + ORDER_AGE;
      const patience = isGivenUp && !isSame ? A_MOMENT : undefined;
      const standing = await inTime(ask(checkout), (known: Standing = { answer: 'unknown' }) => known, patience);
      return {
        ...standing,
        ...{ id, isSame, isGivenUp, isOver: now() >= endsAt, checkout: { ...checkout, endsAt } },
        // A bill is paid only once, so its result is shown again.
        isTold: isTold && choice !== undefined,
        hasGone: !standing.result && (await hasGone),
      };
    }),
  );
  for (const { id, answer, isOver } of orders) {
    if (answer === 'refused') dispatch(paymentHandlerAction.forgetCheckout(id));
    if (answer === 'pending' && isOver) dispatch(paymentHandlerAction.noteCheckout({ id, isGivenUp: true }));
  }
  const first = decisive(orders);
  if (first?.step === 'wait') showFailure(first.failure);
  if (first?.step === 'gone') {
    appNotification('error', 'This bill isn’t due any more', 'It is paid, or the bank is still working on it');
    renewDue(first.checkout, 'paid');
  }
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
    const result = isTold ? undefined : (await ask(checkout)).result;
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
