import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { billAmount, daysLeft, dueLine } from '@/common/rules/bills';
import { frequencyMapping } from '@/common/rules/formatting';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { ThemeButton } from '../buttons/ThemeButton';
import { drawing } from '../drawing';
import { arrowRight } from '../icons/kit';
import { Pill } from '../Pill';
import { TextComponent } from '../TextComponent';
import { useToday } from '../useToday';
import { BillCard } from './BillCard';
import { CardCarousel } from './CardCarousel';
import { useOutage } from './useOutage';

const Arrow = drawing(arrowRight('#FFF'));

interface UpcomingCarouselProps {
  extractBillsFromData: DueBill[];
  toggleModal: (bill: DueBill) => void;
  /** Horizontal when left out. */
  scrollType?: 'horizontal' | 'vertical';
  /** The category of all these bills, for the event. */
  category?: string;
}

/**
 * Due bills of any kind. "Pay now" calls `toggleModal`, which opens the caller's pay sheet, or shows the outage.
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
            <UpcomingBill key={bill.upcomingPaymentsId ?? index} isWide bill={bill} onPay={() => pay(bill)} />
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

interface UpcomingBillProps {
  bill: DueBill;
  /** There is room for an icon on the button. */
  isWide?: boolean;
  onPay: () => void;
}

function UpcomingBill({ bill, isWide, onPay }: UpcomingBillProps) {
  const today = useToday();
  return (
    <BillCard bill={bill}>
      <View style={styles.row}>
        <TextComponent variant="DMSansBold16" style={styles.amount}>
          {billAmount(bill.amount)}
        </TextComponent>
        {!!bill.paymentFrequency && <Pill text={`${frequencyMapping(bill.paymentFrequency)} Premium`} />}
      </View>
      <View style={styles.row}>
        <TextComponent variant="DMSansSemiBold12" style={styles.due}>
          {dueLine(daysLeft(bill, today), today)}
        </TextComponent>
        <ThemeButton
          title="Pay now"
          size="m"
          SvgIconAfter={isWide ? Arrow : undefined}
          disabled={bill.isPaymentDisabled}
          onPress={onPay}
        />
      </View>
    </BillCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  amount: { color: ink.text },
  due: { flexShrink: 1, color: ink.danger },
});
