import { useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { callInitiatePaymentApi } from '@/api';
import { appNotification } from '@/api/appNotification';
import type { Id } from '@/api/types/common';
import type { PaymentOrderRequest } from '@/api/types/payments';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { getIpAddressUtil, getUserAgentUtil } from '@/platform/deviceNetwork';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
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
  /** The result opens on "FastagPaymentSuccess". */
  fastag?: boolean;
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
  fastag,
  disabled,
  onStart,
  onPress,
  ref,
}: PaymentPluginProps) {
  const navigation = useNavigation();
  const [isBusy, run] = useBusy([transactionId, amount, plan?.planId].join());

  useEffect(() => void noteDevice(), []);

  const sendOrder = () => {
    onStart?.();
    callTrackEvent('Payment Initiated', {});
    const deviceDetails = { ...store.getState().paymentHandlerState.deviceInfo };
    const request = { transactionId, upcomingPaymentsId, amount, billDetails: { ...plan, deviceDetails } };
    // A failed request has been told already, and is an attempt like any other.
    return callInitiatePaymentApi(request).catch(() => undefined);
  };
  const openCheckout = (reply: Awaited<ReturnType<typeof sendOrder>>) => {
    const { transactionId: id, paymentResponse: order } = reply?.data?.data ?? {};
    if (order?.merchantId && order.bdOrderId && order.authToken) {
      const { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs } = order;
      navigation.navigate('PaymentHandlerScreen', {
        order: { merchantId, bdOrderId, authToken, returnUrl, retryCount, prefs, fastag },
        transactionId: id,
        upcomingPaymentsId: upcomingPaymentsId ?? transactionId,
      });
    } else if (reply) {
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
