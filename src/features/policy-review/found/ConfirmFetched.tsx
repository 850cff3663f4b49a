import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { FamilyReviewEntry } from '@/api/types/familyReview';
import { emptyList } from '@/assets/portfolio/pictures';
import { withPending } from '@/common/rules/review';
import { leaveScreen, navigate } from '@/navigation/navigation';
import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import { familyReviewApi, skipMemberPermanentApi, staticDataActions, useAppDispatch } from '@/store';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { HeaderBand } from '@/ui/HeaderBand';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { SvgImage } from '@/ui/SvgImage';
import { Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { sourceIcon } from '../sources';
import { FoundMembers } from './FoundMembers';
import { FoundPolicies } from './FoundPolicies';
import { useFindings } from './useFindings';

const total = (people: { policyCount?: number }[] | null | undefined) =>
  people?.reduce((sum, { policyCount = 0 }) => sum + policyCount, 0) ?? 0;

/** What one import has found: policies by person, and people who may belong to the family. */
export function ConfirmFetched({
  navigation,
  route,
}: NativeStackScreenProps<DashboardStackParamList, 'ConfirmFetched'>) {
  const { syncType, syncId, eventId, tabType } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { data, dataStatus, reloadStatus, retry } = useFindings(eventId, syncType, 'focus');
  // The review of a person reads this data.
  usePolicyReviewPendingDataHook();

  const asked = tabType === 'members' ? 'members' : 'policies';
  const [{ params, tab }, setTab] = useState({ params: route.params, tab: asked });
  if (params !== route.params) setTab({ params: route.params, tab: asked });

  const policyCount = total(withPending(data?.familyReviewResponseList)) + total(data?.fpvtVerifiedList);
  const people = data?.familyReviewResponseList?.filter(({ skipMember }) => !skipMember) ?? [];
  const isFresh = !reloadStatus.loading && !reloadStatus.hasError;

  const add = (person: FamilyReviewEntry) => {
    // A second tap would open the next screen twice.
    if (!navigation.isFocused()) return;
    // The next screen takes its first values from the store when it opens.
    dispatch(staticDataActions.filteredPolicy([person]));
    navigation.push('ConfirmMember', { memberIndex: 0 });
  };
  const remove = async ({ name }: FamilyReviewEntry) => {
    const reply = await dispatch(skipMemberPermanentApi(name));
    if (reply?.status === 200) await Promise.all([dispatch(familyReviewApi()), retry()]);
  };

  const page = () => {
    if (tab === 'policies') {
      if (policyCount || data?.fpvtVerifiedList?.length) return data && <FoundPolicies findings={data} />;
      return (
        <PolicyInvitation
          picture={emptyList}
          title="No policies here"
          text="Nothing of this import waits for you. Add a policy in another way to complete your portfolio."
          addFor={{ familyMemberId: null }}
        />
      );
    }
    if (!people.length) {
      return (
        <PolicyInvitation
          picture={emptyList}
          title="Nobody new"
          text="Nobody found in your documents waits to be added."
        />
      );
    }
    return (
      <>
        <FoundMembers people={people} isFresh={isFresh} onAdd={add} onDelete={remove} />
        <OnboardButton
          title="View family dashbaard"
          onPress={() => navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'Family' } })}
        />
      </>
    );
  };

  return (
    <View style={styles.page}>
      <HeaderBand style={styles.top}>
        <PageHeader title="Confirm policy" numberOfLines={2}>
          <Touchable hitSlop={8} onPress={leaveScreen} style={styles.check}>
            <TextComponent variant="DMSansSemiBold12" style={{ color: ink.brand }}>
              Check status
            </TextComponent>
          </Touchable>
        </PageHeader>
        <View style={styles.source}>
          <SvgImage source={{ uri: sourceIcon(syncType, 'upload') }} style={styles.icon} />
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
              {syncId}
            </TextComponent>
            <TextComponent variant="DMSansRegular12" style={styles.text}>
              Analysing more insurance policies
            </TextComponent>
          </View>
        </View>
        <View style={styles.tabs}>
          <Tabs
            isEqual
            colors={{ selected: ink.brand, other: ink.onDark, otherLabel: '#9096A6', otherLine: ink.line }}
            tabs={[
              { key: 'policies', label: `${policyCount > 1 ? 'Policies' : 'Policy'} identified` },
              { key: 'members', label: `Family ${people.length ? 'members' : 'member'}` },
            ]}
            selected={tab}
            onSelect={(key) => setTab({ params, tab: key })}
          />
        </View>
      </HeaderBand>
      <ScrollView key={tab} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {(!data || reloadStatus.hasError) && (
          <View style={data ? styles.above : styles.place}>
            <DataFetchingCard dataStatus={data ? reloadStatus : dataStatus} retryCall={retry} />
          </View>
        )}
        {data && page()}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  top: { backgroundColor: '#EBF0FF' },
  check: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 12, backgroundColor: ink.onDark },
  source: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  title: { color: ink.text },
  text: { color: ink.muted },
  tabs: { padding: 16 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: 24 },
  place: { flex: 1 },
  above: { height: 96 },
});
