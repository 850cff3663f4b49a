/*
 * Shows the bank cards from the store's dashboard data in a strip, between a heading that can add
 * a card and a button that leads to the full list. The counts are logged on mount and again when
 * the total changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { NewHomeCC } from '@/ui/creditCards/NewHomeCC';
import { AddFamilyMember } from './AddFamilyMember';
import { cardCounts } from './cardCounts';
import { Panel, PanelButton, PanelStrip } from './Panel';

/** The user's bank cards, with the insurance that comes with them. */
export function Cards() {
  const navigation = useNavigation();
  const cards = useAppSelector(({ homeState }) => homeState.dashboardData?.cards);
  // The total sets the card width and triggers the event, while `list` decides what is drawn. On a
  // screen 400 wide, a total of 1 gives a card of 376, and other totals give 240.
  const count = cards?.count ?? 0;
  const list = cards?.cardDetails ?? [];

  const report = useEffectEvent(() => callTrackEvent('IOC_details', { ...cardCounts(list), IOC_total_count: count }));
  useEffect(() => report(), [count]);

  const goToCreditCardPortfolio = () => {
    navigation.navigate('CreditCard', { screen: 'CardListHome' });
    callTrackEvent('IOC_intent_HP', { IOC_TS: true });
  };

  return (
    <Panel>
      <AddFamilyMember card="debit-card" />
      <PanelStrip
        items={list}
        idOf={({ cardId }) => cardId}
        cardWidth={count === 1 ? SIZES.width - 24 : 0.6 * SIZES.width}
      >
        {(item) => <NewHomeCC item={item} navigation={navigation} />}
      </PanelStrip>
      <PanelButton title="View all Cards" delay={400} onPress={goToCreditCardPortfolio} />
    </Panel>
  );
}
