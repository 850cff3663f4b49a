import { StyleSheet, View } from 'react-native';
import type { DueBill, UpcomingPayments } from '@/api/types/payments';
import { noPremiumDue } from '@/assets/payments/pictures';
import { billAmount, billsIn, daysLeft, dueLine } from '@/common/rules/bills';
import { ink } from '@/theme/ink';
import { ThemeButton } from '../buttons/ThemeButton';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { useToday } from '../useToday';
import { BillCard } from './BillCard';
import { CardCarousel } from './CardCarousel';
import { PremiumChip } from './NewpaymentModal';

export interface PaymentCarouselProps {
  insuranceBills: UpcomingPayments['payments'];
  scrollType: 'horizontal' | 'vertical';
  toggleModal: (bill: DueBill) => void;
}

/** The due premiums, or a text when there are none. `toggleModal` opens the caller's pay sheet. */
export function PaymentCarousel({ insuranceBills, scrollType, toggleModal }: PaymentCarouselProps) {
  const bills = billsIn(insuranceBills);
  if (scrollType === 'horizontal') {
    if (!bills.length) return <TextComponent variant="DMSansMedium14">No insurance found</TextComponent>;
    return (
      <CardCarousel items={bills} share={0.85}>
        {(bill) => <Premium bill={bill} onPay={() => toggleModal(bill)} />}
      </CardCarousel>
    );
  }

  if (!bills.length) {
    return (
      <View style={styles.empty}>
        <SvgImage source={{ uri: noPremiumDue }} style={styles.picture} />
        <TextComponent variant="DMSansMedium14" style={styles.emptyText}>
          No policy is due for renewal at the moment
        </TextComponent>
      </View>
    );
  }
  return (
    <View style={styles.list}>
      {bills.map((bill, index) => (
        <Premium key={bill.upcomingPaymentsId ?? index} bill={bill} onPay={() => toggleModal(bill)} />
      ))}
    </View>
  );
}

function Premium({ bill, onPay }: { bill: DueBill; onPay: () => void }) {
  const today = useToday();
  return (
    <BillCard bill={bill}>
      <View style={styles.row}>
        <View style={styles.when}>
          <PremiumChip frequency={bill.paymentFrequency} />
          <TextComponent variant="DMSansSemiBold12" style={styles.due}>
            {dueLine(daysLeft(bill, today), today)}
          </TextComponent>
        </View>
        <ThemeButton
          title={billAmount(bill.amount)}
          size="m"
          hasChevron
          disabled={bill.isPaymentDisabled}
          onPress={onPay}
        />
      </View>
    </BillCard>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  picture: { width: 160, height: 120 },
  emptyText: { textAlign: 'center', color: ink.muted },
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  when: { flexShrink: 1, gap: 8 },
  due: { color: ink.danger },
});
