import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sameMember } from '@/common/members';
import { callTrackEvent } from '@/platform/analytics';
import { familyReviewApi, fetchFamilyData, fetchFamilyPolicy, store, useAppDispatch, useAppSelector } from '@/store';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useFetched } from '@/ui/useFetched';
import { useFrozen } from '@/ui/useFrozen';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { AddFamilyMembers } from './AddFamilyMembers';
import { MemberPortfolioCard, type Person } from './family/MemberPortfolioCard';
import { PortfolioCallCard } from './PortfolioCallCard';
import { usePullToRefresh } from './usePullToRefresh';

export interface FamilyPortfolioTabProps {
  /** While this is true, the tab loads at each focus. */
  isActive: boolean;
}

/** The user and each member of the family, and what they hold. */
export function FamilyPortfolioTab({ isActive }: FamilyPortfolioTabProps) {
  const [hasOpened, setHasOpened] = useState(isActive);
  if (isActive && !hasOpened) setHasOpened(true);
  useEffect(() => callTrackEvent('FM_dashboard_visited', {}), []);
  return hasOpened && <FamilyPortfolio isActive={isActive} />;
}

function FamilyPortfolio({ isActive }: FamilyPortfolioTabProps) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const family = useFetched('familyData', { load: fetchFamilyData, anew: 'opening' });
  const policies = useFetched('familyPolicy', { load: fetchFamilyPolicy, anew: 'opening' });

  const reload = () => {
    void family.retry();
    void policies.retry();
  };
  const refreshControl = usePullToRefresh(() => {
    reload();
    void dispatch(familyReviewApi());
  });

  const isShown = useScreenFocus() && isActive;
  const hasBeenShown = useRef(false);
  const visit = useEffectEvent(() => {
    // The first time, the two lists load by themselves.
    if (hasBeenShown.current) reload();
    hasBeenShown.current = true;
    // The review may be large, and this tab shows nothing of it. A screen that changes the review loads it again.
    if (!store.getState().familyReview.data) void dispatch(familyReviewApi());
  });
  useEffect(() => {
    if (isShown) visit();
  }, [isShown]);

  const members = family.data?.familyMemberList ?? [];
  // After the first member is saved, the sheet of `AddFamilyMembers` still has a step to show.
  const isAlone = useFrozen(members.length === 0);

  const missing = [family, policies].find(({ data }) => !data);
  if (missing) {
    return (
      <View style={styles.wait}>
        <DataFetchingCard dataStatus={missing.dataStatus} retryCall={reload} />
      </View>
    );
  }
  const people: Person[] = [
    { familyMemberId: null, name: user?.fullName, relation: 'Self', photoLink: user?.profileImageUrl },
    ...members,
  ];
  return (
    <ScrollView refreshControl={refreshControl} contentContainerStyle={styles.page}>
      <PortfolioCallCard />
      {people.map((person) => (
        <MemberPortfolioCard
          key={person.familyMemberId ?? 'self'}
          person={person}
          policies={policies.data?.find(({ familyMemberId }) => sameMember(familyMemberId, person.familyMemberId))}
        />
      ))}
      {isAlone && <AddFamilyMembers page="Family" />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, justifyContent: 'center', padding: 16 },
  page: { gap: 16, padding: 16, paddingBottom: 40 },
});
