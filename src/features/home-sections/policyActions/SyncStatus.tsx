import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { fetchUpcomingPayments, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { useBillSheet } from '@/ui/payments/useBillSheet';
import { TextComponent } from '@/ui/TextComponent';
import { useDuePremiums } from '../useDuePremiums';
import { useHomeLoads } from '../useHomeLoads';
import { PremiumCard } from './PremiumCard';
import { SyncCard } from './SyncCard';

/** What waits for the user: running imports and what they have brought, then premiums that are due. */
export function SyncStatus() {
  const dispatch = useAppDispatch();
  const payments = useAppSelector(({ upcomingPayments }) => upcomingPayments.data);
  const syncCards = useAppSelector(({ homeState }) => homeState.carouselPolicyPending?.carouselData) ?? [];
  const premiums = useDuePremiums();
  const billSheet = useBillSheet(premiums);
  useHomeLoads(() => void dispatch(fetchUpcomingPayments()));

  const tell = useEffectEvent(() => {
    if (premiums.length) callTrackEvent('Renewal_summary_HP', { Renewal_policy_count: premiums.length });
  });
  useEffect(tell, [payments]);

  const count = syncCards.length + premiums.length;
  if (!count) return null;
  // The next card looks in at the edge.
  const width = SIZES.width - (count === 1 ? 24 : 48);
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.title}>
        Policy Actions
      </TextComponent>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {syncCards.map((card, index) => (
          <SyncCard key={`${index}_${card.type}_${card.text}`} card={card} width={width} />
        ))}
        {premiums.map((bill, index) => (
          <PremiumCard key={`bill_${index}`} bill={bill} width={width} onPay={() => billSheet.open(bill)} />
        ))}
      </ScrollView>
      {billSheet.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 32 },
  title: { marginHorizontal: 12, color: ink.text },
  row: { gap: 12, paddingHorizontal: 12 },
});
