import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { billAmount, daysLeft, dueLine } from '@/common/rules/bills';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { ThemeButton } from '../buttons/ThemeButton';
import { TextComponent } from '../TextComponent';
import { BillCard } from './BillCard';
import { CardCarousel } from './CardCarousel';
import { PremiumChip } from './NewpaymentModal';
import { useOutage } from './useOutage';

interface UpcomingCarouselProps {
  extractBillsFromData: DueBill[];
  toggleModal: (bill: DueBill) => void;
  /** Sideways when left out. */
  scrollType?: 'horizontal' | 'vertical';
  /** The one category of these bills, for the event. */
  category?: string;
}

/**
 * Due bills of any kind. It shows outages itself, and calls `toggleModal`, which opens the caller's pay sheet, only while
 * bills can be paid.
 */
export function UpcomingCarousel({
  extractBillsFromData: bills,
  toggleModal,
  scrollType,
  category,
}: UpcomingCarouselProps) {
  const { whenUp, outage } = useOutage();
  if (!bills.length) return null;

  const pay = (bill: DueBill) =>
    whenUp(() => {
      toggleModal(bill);
      callTrackEvent('Biller_upcoming_payment', {
        ...(category && { Biller_category: category }),
        Biller_name: bill.heading,
        Biller_ID: bill.subHeading,
        Biller_amount: bill.amount,
        Biller_due_date: bill.dueInDays,
        Biller_fetch_status: 'Success',
      });
    });
  return (
    <>
      {scrollType === 'vertical' ? (
        <View style={styles.list}>
          {bills.map((bill, index) => (
            <UpcomingBill key={bill.upcomingPaymentsId ?? index} bill={bill} onPay={() => pay(bill)} />
          ))}
        </View>
      ) : (
        <CardCarousel items={bills} share={0.8}>
          {(bill) => <UpcomingBill bill={bill} onPay={() => pay(bill)} />}
        </CardCarousel>
      )}
      {outage}
    </>
  );
}

const UpcomingBill = ({ bill, onPay }: { bill: DueBill; onPay: () => void }) => (
  <BillCard bill={bill}>
    <View style={styles.row}>
      <TextComponent variant="DMSansBold16" style={styles.amount}>
        {billAmount(bill.amount)}
      </TextComponent>
      <PremiumChip frequency={bill.paymentFrequency} />
    </View>
    <View style={styles.row}>
      <TextComponent variant="DMSansSemiBold12" style={styles.due}>
        {dueLine(daysLeft(bill) ?? 0)}
      </TextComponent>
      <ThemeButton title="Pay now" size="m" disabled={bill.isPaymentDisabled} onPress={onPay} />
    </View>
  </BillCard>
);

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  amount: { color: ink.text },
  due: { flexShrink: 1, color: ink.danger },
});
