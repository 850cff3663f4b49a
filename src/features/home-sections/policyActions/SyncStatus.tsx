import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { callTrackEvent } from '@/platform/analytics';
import { fetchUpcomingPayments, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { CardStrip } from '@/ui/CardStrip';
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

  const logPremiums = useEffectEvent(() => {
    if (premiums.length) callTrackEvent('Renewal_summary_HP', { Renewal_policy_count: premiums.length });
  });
  useEffect(logPremiums, [payments]);

  const cards = [...syncCards.map((sync) => ({ sync })), ...premiums.map((bill) => ({ bill }))];
  if (!cards.length) return null;
  // The next card looks in at the edge.
  const cardWidth = SIZES.width - (cards.length === 1 ? 24 : 48);
  return (
    <View style={styles.section}>
      <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.title}>
        Policy Actions
      </TextComponent>
      <CardStrip
        items={cards}
        idOf={(card) => ('sync' in card ? `${card.sync.type} ${card.sync.text}` : card.bill.upcomingPaymentsId)}
        cardWidth={cardWidth}
      >
        {(card) =>
          'sync' in card ? (
            <SyncCard card={card.sync} />
          ) : (
            <PremiumCard bill={card.bill} onPay={() => billSheet.open(card.bill)} />
          )
        }
      </CardStrip>
      {billSheet.sheet}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 32 },
  title: { marginHorizontal: 12, color: ink.text },
});
