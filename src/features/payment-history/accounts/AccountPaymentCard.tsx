import { StyleSheet, View } from 'react-native';
import type { AccountPayment } from '@/api/types/payments';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { endingOf } from '../endingOf';
import { spacedRupees } from './spacedRupees';

/** One payment of an account. */
export function AccountPaymentCard({ payment }: { payment: AccountPayment }) {
  const { transactionId, amount, paymentDate, paymentStatus } = payment;
  const [text, icon] = endingOf(paymentStatus, 'Paid');
  return (
    <View style={[styles.card, paymentStatus === 'Failed' && styles.failed]}>
      <View style={styles.row}>
        <View>
          <TextComponent variant="DMSansRegular12" style={styles.muted}>
            Transaction id
          </TextComponent>
          <TextComponent variant="DMSansSemiBold14" style={styles.text}>
            {cutText(String(transactionId), 15)}
          </TextComponent>
        </View>
        <TextComponent variant="DMSansBold16" style={styles.text}>
          {spacedRupees(amount)}
        </TextComponent>
      </View>
      <View style={styles.divider} />
      <View style={styles.row}>
        <TextComponent variant="DMSansRegular12" style={styles.muted}>
          {paymentDate}
        </TextComponent>
        <View style={styles.status}>
          <SvgImage source={{ uri: icon }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold12" style={styles.text}>
            {text}
          </TextComponent>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  failed: { backgroundColor: '#FDE5E2' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  muted: { color: ink.muted },
  text: { color: ink.text },
  divider: { height: 1, backgroundColor: ink.line },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
});
