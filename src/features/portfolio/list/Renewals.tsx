import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { defaultBiller } from '@/assets/common/pictures';
import { westernAmount } from '@/common/rules/amounts';
import { frequencyMapping } from '@/common/rules/formatting';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { Pill } from '@/ui/Pill';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { TextComponent } from '@/ui/TextComponent';
import { useToday } from '@/ui/useToday';
import { calculateDueDate } from './texts';

const DefaultBiller = drawing(defaultBiller);

/** The premiums that are due, each with the way to pay it. */
export function Renewals({ bills }: { bills: DueBill[] }) {
  const { open, sheet } = useBillSheet(bills);
  return (
    <>
      {bills.map((bill, index) => (
        <DuePremium key={bill.upcomingPaymentsId ?? index} bill={bill} onPay={() => open(bill)} />
      ))}
      {sheet}
    </>
  );
}

const DuePremium = ({ bill, onPay }: { bill: DueBill; onPay: () => void }) => (
  <View style={styles.card}>
    <TextComponent variant="DMSansSemiBold12" style={styles.due}>
      {calculateDueDate(bill.dueDate, useToday())}
    </TextComponent>
    <View style={styles.row}>
      <View style={styles.logo}>
        <ImageWithFallback uri={bill.billerLogoUrl} Fallback={DefaultBiller} />
      </View>
      <View style={styles.names}>
        <TextComponent variant="DMSansBold14" numberOfLines={1} style={styles.heading}>
          {bill.heading}
        </TextComponent>
        <TextComponent variant="DMSansRegular12" style={styles.subHeading}>
          {bill.subHeading}
        </TextComponent>
      </View>
      <ThemeButton
        title={`₹ ${westernAmount(bill.amount)}`}
        size="m"
        hasChevron
        disabled={bill.isPaymentDisabled}
        btnStyleProps={styles.pay}
        onPress={onPay}
      />
    </View>
    <View style={styles.pills}>
      {bill.category && <Pill text={bill.category} />}
      {bill.paymentFrequency && <Pill text={frequencyMapping(bill.paymentFrequency)} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12, backgroundColor: '#FFF' },
  due: { color: ink.danger },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 40, height: 40 },
  names: { flex: 1, gap: 2 },
  heading: { color: ink.text },
  subHeading: { color: ink.muted },
  pay: { borderRadius: 16 },
  pills: { flexDirection: 'row', gap: 8, paddingTop: 12, borderTopWidth: 1, borderColor: '#EBEEF5' },
});
