import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { DueBill } from '@/api/types/payments';
import { recharge } from '@/assets/icons';
import { daysLeft, dueLine } from '@/common/rules/bills';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { CardCarousel } from '@/ui/payments/CardCarousel';
import { BillerTitle } from '@/ui/payments/SecondaryHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useToday } from '@/ui/useToday';

interface MobileRechargeCarouselProps {
  bills: DueBill[];
  toggleModal: (bill: DueBill) => void;
}

/** The phones whose plans run out. */
export function MobileRechargeCarousel({ bills, toggleModal }: MobileRechargeCarouselProps) {
  const today = useToday();
  return (
    <CardCarousel items={bills} share={0.8}>
      {(bill) => (
        <LinearGradient colors={['#E1EBFF', '#FFFFFF']} style={styles.card}>
          <View style={styles.row}>
            <BillerTitle
              title={cutText(bill.heading, 35, 30)}
              subTitle={bill.subHeading}
              iconUrl={bill.billerLogoUrl}
              size={40}
              iconStyle={styles.logo}
            />
            <SvgImage source={{ uri: recharge(ink.brand) }} style={styles.icon} />
          </View>
          <View style={styles.row}>
            <View style={styles.texts}>
              <TextComponent variant="DMSansBold12" style={styles.due}>
                {dueLine(daysLeft(bill, today), today)}
              </TextComponent>
              <TextComponent variant="DMSansRegular12" numberOfLines={1} style={styles.text}>
                {bill.otherText}
              </TextComponent>
            </View>
            <ThemeButton
              title="Recharge"
              size="m"
              disabled={bill.isPaymentDisabled}
              onPress={() => toggleModal(bill)}
            />
          </View>
        </LinearGradient>
      )}
    </CardCarousel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderWidth: 1, borderColor: ink.line, borderRadius: 12 },
  logo: { backgroundColor: ink.onDark },
  icon: { width: 20, height: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  due: { color: ink.danger },
  text: { color: ink.muted },
});
