import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PaymentStatusRecord } from '@/api/types/payments';
import { billPaySign } from '@/assets/payments/pictures';
import { openHome } from '@/navigation/navigation';
import { callAFLogEvent } from '@/platform/analytics';
import { SvgImage } from '@/ui/SvgImage';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { PAID_BLUE, PaidBanner } from './PaidBanner';

const SHOWN_FOR = 20_000;

interface PaymentSuccessPanelProps {
  receiptData?: Partial<PaymentStatusRecord>;
  /** Runs at a tap, or after 20 seconds. Without it the home opens. */
  hideScreen?: () => void;
}

/** Shown before the receipt of a payment that has just worked. */
export function PaymentSuccessPanel({ receiptData = {}, hideScreen = openHome }: PaymentSuccessPanelProps) {
  const { amount, isInsurance, categoryName } = receiptData;
  const { bottom } = useSafeAreaInsets();
  useWhiteStatusIcons();

  const logPayment = useEffectEvent(() => {
    if (isInsurance) {
      callAFLogEvent('af_renewal', { af_renewal_amount: amount || 0, af_renewal_type: 'insurance category' });
    } else {
      callAFLogEvent('af_billpayment', {
        af_billpayment_amount: amount || 0,
        af_billpayment_type: categoryName || 'NA',
      });
    }
  });
  const hide = useEffectEvent(() => hideScreen());
  useEffect(() => {
    logPayment();
    const timer = setTimeout(() => hide(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.panel}>
      <View style={styles.content}>
        <PaidBanner amount={amount} onReceipt={hideScreen} />
      </View>
      <SvgImage source={{ uri: billPaySign }} style={[styles.logo, { marginBottom: bottom + 24 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', backgroundColor: PAID_BLUE },
  content: { flex: 1, justifyContent: 'center' },
  logo: { width: 40, height: 40 },
});
