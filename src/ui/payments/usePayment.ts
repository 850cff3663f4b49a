import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { callInitiatePaymentApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { PaymentOrderRequest } from '@/api/types/payments';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { getIpAddressUtil, getUserAgentUtil } from '@/platform/deviceNetwork';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
import { earlierOrder, noteOrder } from '@/store/actions';
import { fetchUpcomingPayments } from '@/store/slices/bills';
import { useBusy } from '../useBusy';
import { hasGone, showResult } from './checkoutResult';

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
      const earlier = await earlierOrder(about);
      if (!earlier) return { reply: await callInitiatePaymentApi(request) };
      if (earlier.result || !(await hasGone(earlier.checkout))) return { earlier };
      appNotification('error', 'This bill isn’t due any more', 'It is paid, or the bank is still working on it');
      return undefined;
    } catch {
      // The failure has been shown. The bill may have been paid on another phone, so the bills load again.
      void store.dispatch(fetchUpcomingPayments());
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
      upcomingPaymentsId: upcomingPaymentsId ?? transactionId,
      vehicleId,
    };
    noteOrder(about, checkout);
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
