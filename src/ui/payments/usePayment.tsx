import { useNavigation } from '@react-navigation/native';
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
  const [first, setFirst] = useState<Awaited<ReturnType<typeof earlierOrder>>>();

  useEffect(() => void noteDevice(), []);

  const sendOrder = async () => {
    onStart?.();
    callTrackEvent('Payment Initiated', {});
    const deviceDetails = { ...store.getState().paymentHandlerState.deviceInfo };
    const billDetails = { ...plan, deviceDetails };
    // On its way while the back-end is asked about earlier orders.
    const rechargeId = vehicleId === undefined ? undefined : newRechargeId(vehicleId);
    try {
      const earlier = await earlierOrder({ pays, choice });
      if (earlier) return { earlier };
      const ids = { transactionId: (await rechargeId) ?? transactionId, upcomingPaymentsId };
      return { reply: await callInitiatePaymentApi({ ...ids, amount: chosenAmount, billDetails }) };
    } catch (failure) {
      if (failure instanceof Error) throw failure;
      // The failure has been shown. What the back-end refuses was paid on another phone, and no screen may go on offering it.
      if (!isNoAnswer(failure as ApiError)) renewDue({ pays, vehicleId }, 'refused');
      return undefined;
    }
  };

  /** Gives whether there is anything to open. */
  const open = ({ earlier, reply }: NonNullable<Awaited<ReturnType<typeof sendOrder>>>) => {
    if (earlier?.result) {
      appNotification('success', 'You have paid this already');
      showResult(earlier.checkout, earlier.result);
      return true;
    }
    if (earlier) {
      if (earlier.step !== 'open') return false;
      store.dispatch(action.paymentHandlerAction.noteCheckout({ id: earlier.id, isGivenUp: false }));
      navigation.navigate('PaymentHandlerScreen', earlier.checkout);
      return true;
    }
    const { transactionId: id, paymentResponse: order } = reply.data?.data ?? {};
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

  const end = (sent: Awaited<ReturnType<typeof sendOrder>>) => {
    if (sent?.earlier?.step === 'ask') return setFirst(sent.earlier);
    const isOpen = !!sent && open(sent);
    onPress?.(isOpen);
  };
  const pay = () => {
    // A second tap may come while the checkout slides in.
    if (navigation.isFocused()) void run(sendOrder, { lead: end });
  };

  const stopAsking = () => setFirst(undefined);
  const payToo = ({ id, result }: NonNullable<typeof first>) => {
    stopAsking();
    const { forgetCheckout, noteCheckout } = action.paymentHandlerAction;
    store.dispatch(result ? forgetCheckout(id) : noteCheckout({ id, isGivenUp: true }));
    pay();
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
  return [isBusy, pay, question];
}
