import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { TextComponent } from '@/ui/TextComponent';
import { useDueBills } from '../useBills';
import { MobileRechargeCarousel } from './MobileRechargeCarousel';

/** The user's phones whose plans run out, from edge to edge of a page with sides of 16. */
export function MyRecharges() {
  const { bills, groups } = useDueBills();
  const { open, sheet } = useBillSheet(bills);
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        My mobile recharges
      </TextComponent>
      <MobileRechargeCarousel groups={groups} toggleModal={open} />
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: -16 },
  title: { marginHorizontal: 16, color: ink.text },
});
