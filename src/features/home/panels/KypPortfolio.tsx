/*
 * Shows the user's policies as cards that can be explained, with a button to the screen about all
 * of them. The store's data passes through `useFrozen` before the list is made from it, and the
 * strip, the card width and the logged counts all rest on that result.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { useFrozen } from '@/ui/useFrozen';
import { ExplainedCard } from './explained/ExplainedCard';
import { explainedPolicies } from './explained/policies';
import { Panel, PanelButton, PanelStrip } from './Panel';

/** The policies that the user can read about. */
export function KypPortfolio() {
  const navigation = useNavigation();
  // Each card draws its own sheet, which would go with the card.
  const known = useFrozen(useAppSelector(({ homeState }) => homeState.dashboardData?.knowYourPolicy));
  const policies = explainedPolicies(known);

  // Logged once, however often the home's data is loaded.
  const report = useEffectEvent(() => {
    // With 5 policies of which 2 have `knowYourPolicy` in their insurer's details, it logs 2 and
    // 3.
    const available = policies.filter(({ insurerDetails }) => insurerDetails?.knowYourPolicy).length;
    callTrackEvent('KYP_status', { Kyp_avail_count: available, Kyp_not_avail_count: policies.length - available });
  });
  useEffect(() => report(), []);

  const goToKYP = () => {
    navigation.navigate('InsuranceNavigator', { screen: 'KnowYourPolicy', params: {} });
    callTrackEvent('KYP_intent_HP', { KYP_TS: true });
  };

  // On a screen 390 wide, a single policy gets 366 and several get 288 each. At 320 the limit is
  // the screen, and several get 284.
  return (
    <Panel>
      <PanelStrip
        items={policies}
        idOf={({ policyId }) => policyId}
        cardWidth={known?.policyCount === 1 ? SIZES.width - 24 : Math.min(288, SIZES.width - 36)}
      >
        {(item) => <ExplainedCard item={item} />}
      </PanelStrip>
      <PanelButton title="Explore More" delay={400} onPress={goToKYP} />
    </Panel>
  );
}
