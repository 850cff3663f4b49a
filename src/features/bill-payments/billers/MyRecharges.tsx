import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { TextComponent } from '@/ui/TextComponent';
import { useDueBills } from '../useBills';
import { MobileRechargeCarousel } from './MobileRechargeCarousel';

/** The user's phones whose plans run out. The cards reach the edges of a page with a padding of 16. */
export function MyRecharges() {
  const { groups, dataStatus, retry } = useDueBills();
  const bills = groups.find(({ category }) => category === 'Mobile Recharge')?.bills ?? [];
  const { open, sheet } = useBillSheet(bills);
  const isMissing = dataStatus.loading || dataStatus.hasError;
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
        My mobile recharges
      </TextComponent>
      {isMissing && <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />}
      {!isMissing && !bills.length && (
        <TextComponent variant="DMSansMedium14" style={styles.none}>
          No recharge is due at the moment
        </TextComponent>
      )}
      {bills.length > 0 && <MobileRechargeCarousel bills={bills} toggleModal={open} />}
      {sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: -16 },
  title: { marginHorizontal: 16, color: ink.text },
  none: { marginHorizontal: 16, color: ink.muted },
});
