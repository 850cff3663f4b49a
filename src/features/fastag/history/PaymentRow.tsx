import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FastagPaymentRecord } from '@/api/types/payments';
import { westernRupees } from '@/common/rules/amounts';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { PaidTo } from './PaidTo';
import { stateOf } from './paymentStates';

interface PaymentRowProps {
  payment: FastagPaymentRecord;
  isLast: boolean;
  isBusy: boolean;
  onPress: () => void;
}

export function PaymentRow({ payment, isLast, isBusy, onPress }: PaymentRowProps) {
  const { amount, paymentStatus } = payment;
  const { label, color } = stateOf(paymentStatus);
  return (
    <Touchable loading={isBusy} onPress={onPress} style={[styles.row, isLast ? styles.last : styles.ruled]}>
      <PaidTo {...payment} />
      <View style={styles.sum}>
        {isBusy ? (
          <ActivityIndicator size={16} color={ink.brand} />
        ) : (
          <>
            <TextComponent variant="DMSansSemiBold14" style={styles.text}>
              {westernRupees(amount)}
            </TextComponent>
            <TextComponent variant="DMSansSemiBold12" style={{ color }}>
              {label}
            </TextComponent>
          </>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  ruled: { borderBottomWidth: 1, borderColor: ink.line },
  last: { marginBottom: 12 },
  text: { color: ink.text },
  sum: { alignItems: 'flex-end', gap: 4, maxWidth: '36%' },
});
