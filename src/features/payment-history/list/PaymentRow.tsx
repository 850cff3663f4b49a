import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ClientPayment } from '@/api/types/payments';
import { statusFailed, statusPending, statusWaiting, upiSign } from '@/assets/common/pictures';
import { westernRupees } from '@/common/rules/amounts';
import { ink } from '@/theme/ink';
import { BillerIcon } from '@/ui/payments/BillerIcon';
import { paymentTime } from '@/ui/payments/receiptFacts';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface State {
  text: string;
  color: string;
  icon?: string;
}

const states: Partial<Record<string, State>> = {
  Pending: { text: 'Pending', color: '#FF8912', icon: statusPending },
  Refunded: { text: 'Refunded', color: '#FFC683' },
  WaitingWithBiller: { text: 'Waiting with biller', color: '#151E30', icon: statusWaiting },
};
const failed: State = { text: 'Failed', color: '#F02929', icon: statusFailed };

interface PaymentRowProps {
  payment: ClientPayment;
  /** The receipt is loading. */
  isOpening: boolean;
  onPress: () => void;
}

/** One payment of the list. */
export const PaymentRow = ({ payment, isOpening, onPress }: PaymentRowProps) => (
  <Touchable onPress={onPress} aria-busy={isOpening} style={styles.card}>
    <View style={styles.row}>
      <BillerIcon uri={payment.billerLogo} size={40} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.muted}>
          Paid to
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.text}>
          {payment.billerName}
        </TextComponent>
      </View>
      {isOpening && <ActivityIndicator size={16} color={ink.brand} />}
      <TextComponent variant="DMSansBold16" style={styles.text}>
        {westernRupees(payment.amount)}
      </TextComponent>
    </View>
    <View style={styles.divider} />
    <View style={styles.row}>
      <TextComponent variant="DMSansRegular12" style={styles.time}>
        {paymentTime(payment.paymentDateTime)}
      </TextComponent>
      <Status {...payment} />
    </View>
  </Touchable>
);

function Status({ paymentStatus, paymentMode }: ClientPayment) {
  if (paymentStatus === 'Success') {
    const isUpi = paymentMode === 'UPI';
    return (
      <View style={styles.status}>
        <TextComponent variant="DMSansRegular12" aria-label={isUpi ? 'Paid via UPI' : undefined} style={styles.muted}>
          Paid via
        </TextComponent>
        {isUpi ? (
          <SvgImage source={{ uri: upiSign }} style={styles.upi} />
        ) : (
          <TextComponent variant="DMSansSemiBold12" style={styles.text}>
            {paymentMode}
          </TextComponent>
        )}
      </View>
    );
  }
  const { text, color, icon } = states[paymentStatus ?? ''] ?? failed;
  return (
    <View style={styles.status}>
      {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
      <TextComponent variant="DMSansSemiBold12" style={{ color }}>
        {text}
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  text: { color: ink.text },
  muted: { color: ink.muted },
  divider: { height: 1, backgroundColor: ink.line },
  time: { flex: 1, color: ink.muted },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  upi: { width: 45, height: 12 },
});
