import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { type ReactNode, useEffect, useState } from 'react';
import { type ApiError, callInitiatePaymentApi, initiateFastagRechargeCalling } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { PaymentOrderRequest } from '@/api/types/payments';
import { inTime } from '@/common/inTime';
import { billAmount } from '@/common/rules/bills';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { getIpAddressUtil, getUserAgentUtil } from '@/platform/deviceNetwork';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
import { earlierOrder, isNoAnswer, noteOrder, renewDue } from '@/store/actions';
import { AlertModal } from '../AlertModal';
import { useBusy } from '../useBusy';
import { showResult } from './checkoutResult';

export interface Payment {
  /** What is paid: `billName` of a bill or of a prepaid number, or a name of the tag. */
  pays: string;
  amount: number;
  /** Null for a prepaid plan. */
  transactionId: Id | null;
  /** The id of a due bill; null for a bill that was just fetched. */
  upcomingPaymentsId?: Id | null;
  /** The prepaid plan, and the number for which it is bought. */
  plan?: Omit<PaymentOrderRequest['billDetails'], 'deviceDetails'>;
  /** The vehicle whose tag is recharged, by an amount that the user chose. The result opens on "FastagPaymentSuccess". */
  vehicleId?: Id;
  /** Runs with each press that isn't ignored, before the order goes out. */
  onStart?: () => void;
  /** Runs after each attempt. `isOpen`: the checkout, or the result of an earlier one, has opened. */
  onPress?: (isOpen: boolean) => void;
}

type Earlier = NonNullable<Awaited<ReturnType<typeof earlierOrder>>>;

const { forgetCheckout, noteCheckout } = action.paymentHandlerAction;

/** Each recharge has an id of its own. Another phone may have used up the one that the page holds. */
const newRechargeId = async (vehicleId: Id) =>
  (await inTime(initiateFastagRechargeCalling(vehicleId)))?.data?.data?.bbpsTransactionId;

async function noteDevice() {
  const isCurrent = sameSession();
  const [ip, userAgent] = await Promise.all([getIpAddressUtil(), getUserAgentUtil()]);
  if (!isCurrent()) return;
  store.dispatch(action.paymentHandlerAction.stateChange({ deviceInfo: { ip, userAgent, os: platformName() } }));
}

/**
 * Sends an order and opens its checkout; the first value is true meanwhile. A late order opens nothing if its sheet is
 * closed, its screen has lost the focus, or the button stands for another amount or plan. The caller draws the third
 * value: a question, if the user may have forgotten that he has just paid.
 */
export function usePayment({
  pays,
  transactionId,
  upcomingPaymentsId,
  amount,
  plan,
  vehicleId,
  onStart,
  onPress,
}: Payment): [isBusy: boolean, pay: () => void, question: ReactNode] {
  const navigation = useNavigation();
  const chosenAmount = vehicleId === undefined ? undefined : amount;
  const choice = plan ? JSON.stringify([plan.planId, plan.customerParameters]) : chosenAmount?.toString();
  const [isBusy, run] = useBusy([pays, choice].join());
  const [first, setFirst] = useState<Earlier>();

  useEffect(() => void noteDevice(), []);

  /** Sends an order, unless an earlier one says what to do instead. `isSure`: the user wants to pay beside that one. */
  const start = async (isSure: boolean) => {
    onStart?.();
    callTrackEvent('Payment Initiated', {});
    // On its way while the back-end is asked about earlier orders.
    const rechargeId = vehicleId === undefined ? undefined : newRechargeId(vehicleId);
    const earlier = isSure ? undefined : await earlierOrder({ pays, choice });
    if (earlier) return { earlier };
    const deviceDetails = { ...store.getState().paymentHandlerState.deviceInfo };
    const billDetails = { ...plan, deviceDetails };
    const ids = { transactionId: (await rechargeId) ?? transactionId, upcomingPaymentsId };
    try {
      return { reply: await callInitiatePaymentApi({ ...ids, amount: chosenAmount, billDetails }) };
    } catch (failure) {
      // The failure has been shown. What the back-end refuses was paid on another phone, and no screen may go on offering it.
      if (!isNoAnswer(failure as ApiError)) renewDue({ pays, vehicleId }, 'refused');
      return undefined;
    }
  };

  /** Takes the step after an earlier order. Gives whether a screen has opened. */
  const takeStep = ({ step, checkout, result }: Earlier) => {
    if (step === 'show') {
      appNotification('success', 'You have paid this already');
      showResult(checkout, result!);
    } else if (step === 'open') {
      store.dispatch(noteCheckout({ id: checkout.transactionId, isGivenUp: false }));
      navigation.navigate('PaymentHandlerScreen', checkout);
    } else if (step === 'gone') {
      appNotification('error', 'This bill isn’t due any more', 'It is paid, or the bank is still working on it');
      renewDue(checkout, 'paid');
    } else {
      const time = dayjs(checkout.endsAt).format('h:mm a');
      appNotification('error', 'We can’t check this bill now', `Try again, or start a new payment at ${time}`);
    }
    return step === 'show' || step === 'open';
  };

  /** Opens the bank's page for a new order. Gives whether there is anything to open. */
  const openBank = ({ data }: Awaited<ReturnType<typeof callInitiatePaymentApi>>) => {
    const { transactionId: id, paymentResponse: order } = data.data ?? {};
    // Without its id nobody could ask how the payment went.
    if (id == null || !order?.merchantId || !order.bdOrderId || !order.authToken) {
      appNotification('error', 'Something went wrong', 'Please try again later');
      return false;
    }
    const { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs } = order;
    const checkout = {
      order: { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs, fastag: vehicleId !== undefined },
      transactionId: id,
      ...{ pays, choice, amount, vehicleId },
    };
    noteOrder(checkout);
    navigation.navigate('PaymentHandlerScreen', checkout);
    return true;
  };

  const end = (sent: Awaited<ReturnType<typeof start>>) => {
    if (sent?.earlier?.step === 'ask') return setFirst(sent.earlier);
    const isOpen = sent?.earlier ? takeStep(sent.earlier) : !!sent && openBank(sent.reply);
    onPress?.(isOpen);
  };
  const press = (isSure: boolean) => {
    // A second tap may come while the checkout slides in.
    if (navigation.isFocused()) void run(() => start(isSure), { lead: end });
  };

  const stopAsking = () => setFirst(undefined);
  const payToo = ({ checkout: { transactionId: id }, result }: Earlier) => {
    stopAsking();
    store.dispatch(result ? forgetCheckout(id) : noteCheckout({ id, isGivenUp: true }));
    press(true);
  };
  const question = first && (
    <AlertModal
      visible
      title={`Your payment of ${billAmount(first.checkout.amount)} ${first.result ? 'was made' : 'may still go through'}`}
      description={`Do you want to pay another ${billAmount(amount)}?`}
      confirmButton={{ text: 'Yes, pay', variant: 'blue', onPress: () => payToo(first) }}
      cancelButton={{ text: 'Cancel', onPress: stopAsking }}
    />
  );
  return [isBusy, () => press(false), question];
}
