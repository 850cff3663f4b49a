import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CategoryPolicies, CategoryTotal, GroupProductPolicies, PolicySummary } from '@/api/types/policies';
import { CorporateSvg, CreditSvg, noPolicies } from '@/assets/portfolio/pictures';
import { coverLabel, moneyText } from '@/common/rules/figures';
import { callTrackEvent } from '@/platform/analytics';
import { getPortFolioReviewDetailsApi, useAppDispatch, useAppSelector } from '@/store';
import { useGetDashboardDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import type { Figure } from '@/ui/figures';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { SectionHead } from '@/ui/SectionHead';
import { TextComponent } from '@/ui/TextComponent';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { PortfolioCallCard } from '../PortfolioCallCard';
import { usePullToRefresh } from '../usePullToRefresh';
import { CategoryCard, type Entry, useFlip } from './CategoryCard';
import { InactiveNotice } from './InactiveNotice';
import { PortfolioTotals } from './PortfolioTotals';
import { ownSections } from './sections';

/** What the user holds, by kind of insurance. */
export function MyPortfolioTab() {
  const dispatch = useAppDispatch();
  const { data: summary, dataStatus, retry } = usePolicySummary(null);
  const refreshControl = usePullToRefresh(() => void dispatch(getPortFolioReviewDetailsApi()));

  if (!summary) {
    return (
      <View style={styles.wait}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }
  return (
    <ScrollView refreshControl={refreshControl} contentContainerStyle={styles.page}>
      <Portfolio summary={summary} />
    </ScrollView>
  );
}

function Portfolio({ summary }: { summary: PolicySummary }) {
  const navigation = useNavigation();
  const [home, reloadHome] = useGetDashboardDataHook();
  const cardCount = home.data?.cards?.cardDetails?.length ?? 0;
  const sections = ownSections(summary, cardCount);

  // The number of credit cards comes with the home's data. Without it the portfolio can't be called empty.
  if (sections.isEmpty && home.data?.clientId == null) {
    return (
      <View style={styles.wait}>
        <DataFetchingCard dataStatus={home.reloadStatus} retryCall={reloadHome} />
      </View>
    );
  }
  return (
    <>
      {sections.hasTotals && <PortfolioTotals totals={summary.aggregationSummary} />}
      <PortfolioCallCard />
      {sections.isEmpty && (
        <PolicyInvitation
          picture={noPolicies}
          title="No policy added"
          text="You're missing out on tracking this member's insurance details."
          addFor={{ familyMemberId: null }}
        />
      )}
      {sections.categories.length > 0 && <Divider />}
      {sections.corporate.length > 0 && (
        <CorporateCard summary={summary} groups={sections.corporate} startsOpen={sections.isCorporateOpen} />
      )}
      {sections.categories.map(({ row, total }) => (
        <OwnCategory key={row.categoryName} row={row} total={total} />
      ))}
      {cardCount > 0 && (
        <CategoryCard
          logo={CreditSvg}
          title="Credit card"
          figures={[['Added cards', `${cardCount} ${cardCount === 1 ? 'card' : 'cards'} added`]]}
          onPress={() => navigation.navigate('CreditCard', { screen: 'CardListHome' })}
        />
      )}
      {sections.inactiveCount > 0 && <InactiveNotice count={sections.inactiveCount} />}
    </>
  );
}

const Divider = () => (
  <View style={styles.divider}>
    <SectionHead>
      <TextComponent variant="DMSansSemiBold14" role="heading" style={styles.dividerText}>
        Your insurances
      </TextComponent>
    </SectionHead>
  </View>
);

/** The user, as the screens of their policies show them. */
function useOwnDetails() {
  const user = useAppSelector(({ authState }) => authState.userDetails);
  return { name: user?.fullName ?? '', relation: 'Self', profilePic: user?.profileImageUrl };
}

function OwnCategory({ row, total }: { row: CategoryPolicies; total: CategoryTotal | undefined }) {
  const navigation = useNavigation<NavigationProp<ReactNavigation.RootParamList>>();
  const userDetails = useOwnDetails();
  const [isOpen, setIsOpen] = useState(false);
  useFocusEffect(useCallback(() => () => setIsOpen(false), []));

  const open = (subCategory: string | undefined) =>
    navigation.navigate('InsuranceNavigator', {
      screen: 'Policy',
      params: { categoryName: row.categoryName?.replace(/insurance/gi, ''), subCategory, userDetails },
    });
  const title = total?.category ?? row.categoryName;
  const entries = (row.subCategoryWiseData ?? []).map(
    ({ subCategoryName, activePolicyCount, sumInsuredTotal }): Entry => ({
      name: subCategoryName ?? '',
      figures: policyCountAnd(coverLabel(title, subCategoryName), activePolicyCount, sumInsuredTotal),
      onPress: () => open(subCategoryName),
    }),
  );
  return (
    <CategoryCard
      logo={total?.detailPageLogo}
      title={title ?? ''}
      figures={[
        ['Number of policy', String(row.activePolicyCount ?? '')],
        ['Yearly Premium', `₹ ${moneyText(total?.premium)}`],
      ]}
      entries={entries}
      isOpen={isOpen}
      onPress={() => setIsOpen(!isOpen)}
    />
  );
}

interface CorporateCardProps {
  summary: PolicySummary;
  groups: GroupProductPolicies[];
  startsOpen: boolean;
}

function CorporateCard({ summary, groups, startsOpen }: CorporateCardProps) {
  const navigation = useNavigation<NavigationProp<ReactNavigation.RootParamList>>();
  const userDetails = useOwnDetails();
  const [isOpen, flip] = useFlip(startsOpen, summary);

  const open = ({ productType, productTypeDisplayName, activePolicyCount }: GroupProductPolicies) => {
    navigation.navigate('InsuranceNavigator', {
      screen: 'GroupPolicy',
      params: { insuranceKey: productType, userDetails },
    });
    callTrackEvent('Corporate_portfolio_policy_details', {
      Policy_category: productTypeDisplayName,
      Active_policy_count: activePolicyCount,
    });
  };
  const entries = groups.map(
    (group): Entry => ({
      name: group.productTypeDisplayName ?? '',
      figures: policyCountAnd(
        group.productType === 'GROUP_HEALTH' ? 'Sum Insured' : 'Sum Assured',
        group.activePolicyCount,
        group.sumInsuredTotal,
      ),
      onPress: () => open(group),
    }),
  );
  return (
    <CategoryCard logo={CorporateSvg} title="Corporate insurance" entries={entries} isOpen={isOpen} onPress={flip} />
  );
}

const policyCountAnd = (label: string, count: number | undefined, sum: number | string | undefined): Figure[] => [
  ['Insurance policy', String(count ?? '')],
  [label, `₹ ${moneyText(sum)}`],
];

const styles = StyleSheet.create({
  wait: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  page: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 24 },
  divider: { paddingTop: 12 },
  dividerText: { color: ink.muted },
});
