import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { callGetPaymentStatusApi, callInitiatePaymentApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { ApiError } from '@/api/types/envelope';
import type { PaymentOrderRequest, PaymentState } from '@/api/types/payments';
import { now } from '@/common/clock';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { getIpAddressUtil, getUserAgentUtil } from '@/platform/deviceNetwork';
import { platformName } from '@/platform/platformName';
import { action, showFailure, store } from '@/store';
import { fetchUpcomingPayments } from '@/store/slices/bills';
import { useBusy } from '../useBusy';
import { showResult } from './checkoutResult';

export interface Payment {
  /** Null for a prepaid plan. */
  transactionId: Id | null;
  /** The id of a due bill; null for a bill that was just fetched. */
  upcomingPaymentsId?: Id | null;
  /** Whole rupees, where the user chose them. */
  amount?: number;
  /** The prepaid plan, and the number for which it is bought. */
  plan?: Omit<PaymentOrderRequest['billDetails'], 'deviceDetails'>;
  /** The vehicle whose tag is recharged. The result then opens on "FastagPaymentSuccess". */
  vehicleId?: Id;
  /** Runs with each press that isn't ignored, before the order goes out. */
  onStart?: () => void;
  /** Runs after each attempt. `isOpen`: the checkout, or the result of an earlier one, has opened. */
  onPress?: (isOpen: boolean) => void;
}

async function noteDevice() {
  const isCurrent = sameSession();
  const [ip, userAgent] = await Promise.all([getIpAddressUtil(), getUserAgentUtil()]);
  if (!isCurrent()) return;
  store.dispatch(action.paymentHandlerAction.stateChange({ deviceInfo: { ip, userAgent, os: platformName() } }));
}

const DAY = 86_400_000;
/** The states in which the money was taken. It may never be taken for a payment that is only pending. */
const taken: (PaymentState | undefined)[] = ['Success', 'WaitingWithBiller'];

/** The checkouts of the last day whose result the app doesn't know, by what they pay. */
const unheard = () =>
  Object.fromEntries(
    Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY),
  );

/** These refuse the question about an order, because it took too long or came too often. */
const saysNothing = [408, 429];

/** A refused order can't have been paid. After any other failure it may have been. */
const isRefusal = ({ response }: ApiError) => {
  const status = response?.status ?? 0;
  return status >= 400 && status < 500 && !saysNothing.includes(status);
};

/**
 * The last checkout for the same thing, if it was paid and the app has missed the result: the connection was lost, or
 * the phone has ended the app. Rejects if the result can't be loaded. No new order may be sent then.
 */
async function paidUnheard(about: string) {
  const { checkout } = unheard()[about] ?? {};
  if (!checkout?.transactionId) return undefined;
  try {
    const { data } = await callGetPaymentStatusApi(checkout.transactionId, true);
    return data.data && taken.includes(data.data.paymentStatus) ? { checkout, status: data.data } : undefined;
  } catch (failure) {
    // Only the old order was refused, so the new one can be sent.
    if (isRefusal(failure as ApiError)) return undefined;
    showFailure(failure as ApiError);
    throw failure;
  }
}

/**
 * Sends an order and opens its checkout; the first value is true meanwhile. A late order opens nothing if its sheet is
 * closed, its screen has lost the focus, or the button stands for another amount or plan.
 */
export function usePayment({
  transactionId,
  upcomingPaymentsId,
  amount,
  plan,
  vehicleId,
  onStart,
  onPress,
}: Payment): [isBusy: boolean, pay: () => void] {
  const navigation = useNavigation();
  // A tag is known by its vehicle, because it gets a new transaction after each payment.
  const due = vehicleId ?? transactionId;
  const about = JSON.stringify([due, amount, plan?.billerId, plan?.planId, plan?.customerParameters]);
  const [isBusy, run] = useBusy(about);

  useEffect(() => void noteDevice(), []);

  const sendOrder = async () => {
    onStart?.();
    callTrackEvent('Payment Initiated', {});
    const deviceDetails = { ...store.getState().paymentHandlerState.deviceInfo };
    const request = { transactionId, upcomingPaymentsId, amount, billDetails: { ...plan, deviceDetails } };
    try {
      const paid = await paidUnheard(about);
      return paid ? { paid } : { reply: await callInitiatePaymentApi(request) };
    } catch {
      // The failure has been shown. The bill may have been paid on another phone, so the bills load again.
      void store.dispatch(fetchUpcomingPayments());
      return undefined;
    }
  };

  /** Gives whether there is anything to open. */
  const open = ({ paid, reply }: NonNullable<Awaited<ReturnType<typeof sendOrder>>>) => {
    if (paid) {
      appNotification('success', 'You have paid this already');
      showResult(paid.checkout, paid.status);
      return true;
    }
    const { transactionId: id, paymentResponse: order } = reply.data?.data ?? {};
    if (!order?.merchantId || !order.bdOrderId || !order.authToken) {
      appNotification('error', 'Something went wrong', 'Please try again later');
      return false;
    }
    const { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs } = order;
    const checkout = {
      order: { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs, fastag: vehicleId !== undefined },
      transactionId: id,
      upcomingPaymentsId: upcomingPaymentsId ?? transactionId,
      vehicleId,
    };
    const checkouts = { ...unheard(), [about]: { openedAt: now(), checkout } };
    store.dispatch(action.paymentHandlerAction.stateChange({ checkouts }));
    navigation.navigate('PaymentHandlerScreen', checkout);
    return true;
  };

  const end = (sent: Awaited<ReturnType<typeof sendOrder>>) => {
    const isOpen = !!sent && open(sent);
    onPress?.(isOpen);
  };
  const pay = () => {
    // A second tap may come while the checkout slides in.
    if (navigation.isFocused()) void run(sendOrder, { lead: end });
  };
  return [isBusy, pay];
}
