import { useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { callGetPaymentStatusApi, callInitiatePaymentApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { PaymentOrderRequest, PaymentState } from '@/api/types/payments';
import { now } from '@/common/clock';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { getIpAddressUtil, getUserAgentUtil } from '@/platform/deviceNetwork';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
import { fetchUpcomingPayments } from '@/store/slices/bills';
import { ThemeButton } from '../buttons/ThemeButton';
import { drawing } from '../drawing';
import { arrowRight } from '../icons/kit';
import { useBusy } from '../useBusy';

interface PaymentPluginProps {
  /** "Pay Now" when empty. */
  title: string;
  /** Null for a prepaid plan. */
  transactionId: Id | null;
  /** Of a due bill; null for one that was just fetched. */
  upcomingPaymentsId?: Id | null;
  /** Whole rupees, where the user chose them. */
  amount?: number;
  /** What a prepaid plan is bought for. */
  plan?: Omit<PaymentOrderRequest['billDetails'], 'deviceDetails'>;
  /** Whose tag is paid. The result opens on "FastagPaymentSuccess" then. */
  vehicleId?: Id;
  disabled?: boolean;
  /** Runs with each press that isn't ignored, before the order goes out. */
  onStart?: () => void;
  /** Runs after each attempt, a failed one too; never after a press that was ignored. */
  onPress?: () => void;
  /** `click` does what a press does, for a button of the caller's own. */
  ref?: Ref<{ click: () => void }>;
}

const Arrow = drawing(arrowRight('#FFF'));

async function noteDevice() {
  const isCurrent = sameSession();
  const [ip, userAgent] = await Promise.all([getIpAddressUtil(), getUserAgentUtil()]);
  if (!isCurrent()) return;
  store.dispatch(action.paymentHandlerAction.stateChange({ deviceInfo: { ip, userAgent, os: platformName() } }));
}

const DAY = 86_400_000;
/** The money is gone. A payment that is only pending may never have been made. */
const taken: (PaymentState | undefined)[] = ['Success', 'WaitingWithBiller'];

/** The checkouts of a day whose end nobody has heard of, by what they were for. */
const unheard = () =>
  Object.fromEntries(
    Object.entries(store.getState().paymentHandlerState.checkouts).filter(([, { openedAt }]) => now() - openedAt < DAY),
  );

/**
 * The last checkout for the same, if that is paid and the user has never heard so: on a bad line, or because the phone
 * has ended the app meanwhile. Rejects when nobody can tell, and nothing may be sent then.
 */
async function paidUnheard(about: string) {
  const { checkout } = unheard()[about] ?? {};
  if (!checkout) return undefined;
  const reply = checkout.transactionId && (await callGetPaymentStatusApi(checkout.transactionId));
  return reply && taken.includes(reply.data.data?.paymentStatus) ? checkout : undefined;
}

/**
 * The pay button, which opens the checkout and tells of its own failures. A late order opens nothing once its sheet is
 * closed, its screen has lost the focus, or the button stands for another amount or plan.
 */
export function PaymentPlugin({
  title,
  transactionId,
  upcomingPaymentsId,
  amount,
  plan,
  vehicleId,
  disabled,
  onStart,
  onPress,
  ref,
}: PaymentPluginProps) {
  const navigation = useNavigation();
  // A tag has another transaction as soon as the last one is paid.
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
      // It has been told already, and is an attempt like any other. The bill may be paid by now on another phone.
      void store.dispatch(fetchUpcomingPayments());
      return undefined;
    }
  };
  const openCheckout = (sent: Awaited<ReturnType<typeof sendOrder>>) => {
    const { transactionId: id, paymentResponse: order } = sent?.reply?.data?.data ?? {};
    if (sent?.paid) {
      appNotification('success', 'You have paid this already');
      navigation.navigate('PaymentHandlerScreen', sent.paid);
    } else if (order?.merchantId && order.bdOrderId && order.authToken) {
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
    } else if (sent) {
      appNotification('error', 'Something went wrong', 'Please try again later');
    }
    onPress?.();
  };

  const click = () => {
    // A second tap may come while the checkout slides in.
    if (navigation.isFocused()) void run(sendOrder, { lead: openCheckout });
  };
  useImperativeHandle(ref, () => ({ click }));

  return (
    <ThemeButton
      title={title || 'Pay Now'}
      variant="blue-new"
      loading={isBusy}
      disabled={disabled}
      SvgIconAfter={Arrow}
      btnStyleProps={{ borderRadius: 12 }}
      onPress={click}
    />
  );
}
