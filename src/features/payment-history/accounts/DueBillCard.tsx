import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { daysLeft, dueLine } from '@/common/rules/bills';
import { frequencyMapping } from '@/common/rules/formatting';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { Pill } from '@/ui/Pill';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { useOutage } from '@/ui/payments/useOutage';
import { TextComponent } from '@/ui/TextComponent';
import { useToday } from '@/ui/useToday';
import { spacedRupees } from './spacedRupees';

const Arrow = drawing(arrowRight('#FFF'));

/** The due bill of the account on the screen. */
export function DueBillCard({ item }: { item: DueBill }) {
  const { whenUp, outage } = useOutage();
  const { open, sheet } = useBillSheet([item]);
  const { amount, paymentFrequency, isPaymentDisabled } = item;
  const today = useToday();
  const days = daysLeft(item, today);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.row}>
          <TextComponent variant="DMSansBold16" style={styles.amount}>
            {spacedRupees(amount)}
          </TextComponent>
          {!!paymentFrequency && <Pill text={`${frequencyMapping(paymentFrequency)} renewal`} />}
        </View>
        {!!days && (
          <TextComponent variant="DMSansSemiBold12" style={styles.due}>
            {dueLine(days, today)}
          </TextComponent>
        )}
      </View>
      <ThemeButton
        title="Pay now"
        size="m"
        SvgIconAfter={Arrow}
        disabled={isPaymentDisabled}
        onPress={() => whenUp(() => open(item))}
      />
      {sheet}
      {outage}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  amount: { color: ink.text },
  due: { color: ink.danger },
});
