/*
 * Shows the user's policies and the yearly premium by category, each in its own strip, above a
 * button to the whole portfolio. Two flags in the store's portfolio data switch the strips on
 * independently, so both, one or neither may appear.
 */
import { useNavigation } from '@react-navigation/native';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { SIZES } from '@/theme/theme';
import { Panel, PanelButton, PanelStrip } from './Panel';
import { CategoryCard } from './policies/CategoryCard';
import { PolicyCard } from './policies/PolicyCard';
import { type PolicyItem, policyItemsOf } from './policies/texts';

/** The user's own policies, and what they hold in each category. */
export function SelfPortfolio() {
  const navigation = useNavigation();
  const portfolio = useAppSelector(({ homeState }) => homeState.dashboardData?.selfPortfolio);
  const policies = policyItemsOf(portfolio);
  // The category is the id of its card in the strip, so entries without one are left out. They
  // don't count towards the card width either.
  const categories = portfolio?.aggregationSummary?.categoryWiseYearlyPremium?.filter(({ category }) => category) ?? [];

  const goToPortfolio = () => {
    callTrackEvent('Portfolio_intent_HP', { Portfolio_TS: true });
    navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
  };

  // A policy without an id does nothing when pressed. One that has an id but no category opens the
  // portfolio instead of the details, and that is logged like a press on the button below.
  const onPolicyCardPress = ({ policyId, categoryId, categoryName, subCategoryName }: PolicyItem) => {
    if (!policyId) return;
    if (!categoryId) {
      goToPortfolio();
      return;
    }
    navigation.navigate('InsuranceNavigator', {
      screen: 'PolicyDetails',
      params: { familyMemberId: null, policyId, categoryName, subCategoryName },
    });
  };

  return (
    <Panel>
      {portfolio?.showPolicyCards && (
        <PanelStrip
          items={policies}
          idOf={({ policyId }) => policyId}
          cardWidth={SIZES.width - (policies.length === 1 ? 24 : 36)}
          gap={12}
          bottom={16}
        >
          {(item) => <PolicyCard item={item} onPress={() => onPolicyCardPress(item)} />}
        </PanelStrip>
      )}
      {portfolio?.showAggregation && (
        <PanelStrip
          items={categories}
          idOf={({ category }) => category}
          cardWidth={categoryWidth(categories.length)}
          gap={4}
          bottom={16}
        >
          {(item) => <CategoryCard item={item} width={categoryWidth(categories.length)} />}
        </PanelStrip>
      )}
      <PanelButton title="View your portfolio" delay={200} onPress={goToPortfolio} />
    </Panel>
  );
}

/**
 * Two cards share the width: at 392 each gets (392 - 28) / 2 = 182, where 4 of the 28 is the
 * strip's gap. Any other count gives 0.4 * 380 = 152, but never less than 125, which applies at
 * 320, where the share would be 123.2.
 */
const categoryWidth = (count: number) =>
  count === 2 ? (SIZES.width - 28) / 2 : Math.max(125, 0.4 * (SIZES.width - 12));
