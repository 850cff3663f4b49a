import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { billAmount, billsIn, daysLeft, dueLine } from '@/common/rules/bills';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { ThemeButton } from '../buttons/ThemeButton';
import { TextComponent } from '../TextComponent';
import { useToday } from '../useToday';
import { BillerIcon } from './BillerIcon';
import { CardCarousel } from './CardCarousel';
import type { PaymentCarouselProps } from './PaymentCarousel';

type InsuranceCarouselDbProps = Pick<PaymentCarouselProps, 'insuranceBills' | 'toggleModal'>;

/** The dashboard's `PaymentCarousel`, with cards side by side. Without a bill it draws nothing. */
export function InsuranceCarouselDb({ insuranceBills, toggleModal }: InsuranceCarouselDbProps) {
  const bills = billsIn(insuranceBills);
  if (!bills.length) return null;
  return (
    <CardCarousel items={bills} share={0.85}>
      {(bill) => <Premium bill={bill} onPay={() => toggleModal(bill)} />}
    </CardCarousel>
  );
}

function Premium({ bill, onPay }: { bill: DueBill; onPay: () => void }) {
  const today = useToday();
  return (
    <LinearGradient colors={['#E1EBFF', '#FFFFFF']} style={styles.card}>
      <View style={styles.row}>
        <TextComponent variant="DMSansMedium10" style={styles.label}>
          Policy due for renewal
        </TextComponent>
        <TextComponent variant="DMSansBold10" style={styles.due}>
          {dueLine(daysLeft(bill, today), today)}
        </TextComponent>
      </View>
      <View style={styles.row}>
        <BillerIcon uri={bill.billerLogoUrl} size={35} style={styles.icon} />
        <View style={styles.texts}>
          <TextComponent variant="DMSansSemiBold14" numberOfLines={2} style={styles.heading}>
            {cutText(bill.heading, 35, 25)}
          </TextComponent>
          <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.label}>
            {bill.subHeading}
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
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderColor: ink.onDark,
    borderRadius: 12,
    boxShadow: '0px 2px 8px rgba(30, 86, 255, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1, color: ink.muted },
  due: { flexShrink: 1, textAlign: 'right', color: ink.danger },
  icon: { borderRadius: 18, backgroundColor: ink.onDark },
  texts: { flex: 1, gap: 2 },
  heading: { color: ink.text },
});
