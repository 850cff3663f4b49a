import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { headerDecoration } from '@/assets/common/pictures';
import { emptyList } from '@/assets/portfolio/pictures';
import { useOpening } from '@/navigation/opening';
import type { InsuranceParamList } from '@/navigation/params/portfolio';
import { fetchUpcomingInsurancePaymentsFamily } from '@/store';
import { ink } from '@/theme/ink';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { SvgImage } from '@/ui/SvgImage';
import { Tabs } from '@/ui/Tabs';
import { useFetched } from '@/ui/useFetched';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { ListedPolicyCard } from './ListedPolicyCard';
import { NewPersonPolicyHead } from './MemberHeader';
import { Renewals } from './Renewals';
import { ALL, categoryNamed, type ListTab, listedPolicies } from './rows';
import { UpcomingPolicies } from './UpcomingPolicies';
import { useOpenPolicy } from './useOpenPolicy';

type Params = NonNullable<InsuranceParamList['Policy']>;

/** The policies of one person. A page that is opened again starts afresh, also for the same person. */
export const Policy = ({ route: { params } }: { route: { params?: Params } }) => (
  <PolicyList key={useOpening()} {...params} />
);

const emptyTexts: Record<ListTab, { title: string; text: string }> = {
  active: { title: 'No policy found', text: "You're missing out on tracking this member's insurance details" },
  inactive: { title: 'No inactive policy', text: "You're missing out on tracking this member's insurance details" },
  renewals: {
    title: 'No policy for renewal',
    text: 'There is no insurance policy up for renewal for this member',
  },
};

function PolicyList(params: Params) {
  const { familyMemberId, filterinActive, routeKey, userDetails } = params;
  const isProfile = routeKey === 'Profile';
  useWhiteStatusIcons(!isProfile);

  const summary = usePolicySummary(familyMemberId, 'opening');
  const dues = useFetched(
    'getfamilyInsurancePayment',
    { load: fetchUpcomingInsurancePaymentsFamily, anew: 'opening' },
    familyMemberId,
  );
  const [tab, setTab] = useState<ListTab>(filterinActive ? 'inactive' : 'active');
  const [chosen, setChosen] = useState(params.categoryName);
  const category = categoryNamed(summary.data, chosen);
  const openPolicy = useOpenPolicy(params);

  const selectTab = (next: ListTab) => {
    setTab(next);
    if (next === 'renewals') void dues.retry();
  };
  const selectCategory = (next: string) => {
    setChosen(next);
    if (filterinActive) setTab('inactive');
  };

  const waiting = (dataStatus: DataStatus, retry: () => void) => (
    <View style={styles.wait}>
      <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
    </View>
  );
  const empty = isProfile ? (
    <PolicyInvitation
      picture={emptyList}
      title="No policy added"
      text="Oops! It looks like you haven't added any insurance policy"
      addFor={{ familyMemberId }}
    />
  ) : (
    <PolicyInvitation
      picture={emptyList}
      {...emptyTexts[tab]}
      addFor={tab === 'active' ? { familyMemberId } : undefined}
    />
  );

  const renewals = () => {
    if (!dues.data) return waiting(dues.dataStatus, dues.retry);
    const bills = dues.data.data?.bills ?? [];
    return (
      <ScrollView contentContainerStyle={styles.list}>{bills.length ? <Renewals bills={bills} /> : empty}</ScrollView>
    );
  };

  const policies = () => {
    if (!summary.data) return waiting(summary.dataStatus, summary.retry);
    const { policies: rows, upcoming } = listedPolicies(summary.data, category, tab);
    const totals = summary.data.aggregationSummary?.categoryWiseYearlyPremium;
    return (
      <FlatList
        data={rows}
        keyExtractor={({ policyId }) => String(policyId)}
        renderItem={({ item }) => (
          <ListedPolicyCard
            policy={item}
            logo={totals?.find((total) => total.category === item.categoryName)?.logo}
            isShort={isProfile}
            onPress={() => openPolicy(item)}
            onView={() => openPolicy(item, { isButton: true })}
          />
        )}
        ListEmptyComponent={upcoming.length ? undefined : empty}
        ListFooterComponent={
          upcoming.length ? (
            <UpcomingPolicies policies={upcoming} onPress={(policy) => openPolicy(policy)} />
          ) : undefined
        }
        contentContainerStyle={styles.list}
      />
    );
  };

  const categories = (summary.data?.categoryWiseData ?? [])
    .filter(({ categoryName, activePolicyCount = 0 }) => categoryName && (!isProfile || activePolicyCount > 0))
    .map(({ categoryName = '' }) => ({ key: categoryName, label: categoryName }));

  return (
    <View style={[styles.screen, isProfile && styles.profile]}>
      {isProfile ? (
        <>
          <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
          <PageHeader title="Your Policy" />
        </>
      ) : (
        <NewPersonPolicyHead familyMemberId={familyMemberId} userDetails={userDetails} />
      )}
      <View style={[styles.body, isProfile && styles.profile]}>
        <View style={styles.filters}>
          {!isProfile && (
            <View style={styles.tabs}>
              <Tabs isEqual tabs={tabs} selected={tab} onSelect={selectTab} />
            </View>
          )}
          {tab !== 'renewals' && categories.length > 0 && (
            <Tabs
              tabs={[{ key: ALL, label: ALL }, ...categories]}
              selected={category}
              onSelect={selectCategory}
              colors={chipColors}
            />
          )}
        </View>
        {tab === 'renewals' ? renewals() : policies()}
      </View>
    </View>
  );
}

const tabs = [
  { key: 'active', label: 'Active' },
  { key: 'inactive', label: 'Inactive' },
  { key: 'renewals', label: 'Renewals' },
] as const;

const chipColors = { selected: '#0040FF', other: '#FFF', otherLabel: '#9096A6', otherLine: '#DDE0EE' };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#2158FF' },
  profile: { backgroundColor: '#EBF0FF' },
  decoration: { position: 'absolute', top: 0, right: 0, width: 160, height: 120 },
  body: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ink.surface,
  },
  filters: { gap: 12, paddingVertical: 16, boxShadow: '0px 2px 4px rgba(122, 157, 237, 0.2)' },
  tabs: { marginHorizontal: 16 },
  wait: { flex: 1, justifyContent: 'center', padding: 16 },
  list: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 24 },
});
