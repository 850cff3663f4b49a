import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { notSelected, selected } from '@/assets/common/pictures';
import { isUser, type MemberId, memberIdOf, sameMember } from '@/common/members';
import type { Id } from '@/common/records/values';
import { withPending } from '@/common/rules/review';
import { shortName } from '@/common/rules/texts';
import { perSession } from '@/common/session';
import { turns } from '@/common/turns';
import { DashBoardModal } from '@/features/family';
import { knownMembers } from '@/forms/saveMember';
import type { FamilyReviewScreens } from '@/navigation/params/policy-review';
import {
  confirmPolicyMemberApi,
  familyReviewApi,
  fetchFamilyDashboardData,
  staticDataActions,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { reloadPolicies, stillFound } from '@/store/actions';
import { useGetDashboardDataHook, usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { BottomBar } from '@/ui/BottomBar';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { DataFetchingModal } from '@/ui/DataFetchingModal';
import { HeaderBand } from '@/ui/HeaderBand';
import { plus } from '@/ui/icons/line';
import { Leaving } from '@/ui/Leaving';
import { PageHeader } from '@/ui/PageHeader';
import { ProfileImg } from '@/ui/ProfileImage';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useStayWhile } from '@/ui/useStayWhile';

/** The member who was chosen last gets the policies, also after the user has left the page while it was sending. */
const inTurn = turns();
/** The policies that were sent from here. They may go out again: after a lost answer, or to another member. */
const sent = perSession(() => new Set<Id>());

interface Profile {
  /** Null for the user. */
  familyMemberId?: MemberId;
  name?: string;
  relation?: string;
  profileUrl?: string | null;
}

interface ConfirmFamilyMemberProps {
  route: { params?: FamilyReviewScreens['ConfirmFamilyMember'] };
}

/** Assigns the selected policies to the user, to a member, or to a member who is added on this page. */
export function ConfirmFamilyMember({ route }: ConfirmFamilyMemberProps) {
  const { familyReviewDataitem, policyId = [], count = 0 } = route.params ?? {};
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const [home, reloadMembers] = useGetDashboardDataHook();
  const [{ data: pending }] = usePolicyReviewPendingDataHook();
  const entry = pending.familyReviewData?.find(({ name }) => name === familyReviewDataitem?.name);
  const [known] = useState(knownMembers);
  const [chosen, setChosen] = useState<Profile>();
  const [sheet, setSheet] = useState<'found' | 'new'>();
  const [isSending, run] = useBusy();
  const goBack = useStayWhile(isSending);
  const [isFromSheet, setIsFromSheet] = useState(false);

  const family = home.data?.familyPortfolio?.policyData;
  const profiles: Profile[] = [
    { familyMemberId: null, name: user?.fullName, relation: 'Self', profileUrl: user?.profileImageUrl },
    ...(family ?? []).filter(({ relation }) => relation !== 'dummy'),
  ];
  const found = profiles.some(({ name }) => name === entry?.name) ? undefined : entry;

  const openSheet = (kind: typeof sheet) => {
    setChosen(undefined);
    setSheet(kind);
  };

  /** Gives how many policies were assigned, and whether no found one is left to confirm. */
  async function assign({ familyMemberId }: Profile) {
    const isSent = policyId.some((id) => sent().has(id));
    const ids = isSent ? policyId : await stillFound(policyId, { landingType: 'needsReview' }, 'Nothing to add');
    if (!ids.length) {
      reloadPolicies();
      return Promise.reject();
    }
    for (const id of ids) sent().add(id);
    const reply = await dispatch(confirmPolicyMemberApi({ policyId: ids, selectedMemberId: familyMemberId }));
    // Also after a refusal: some policies may have been deleted on another phone.
    reloadPolicies();
    if (reply?.status !== 200) return Promise.reject(reply);
    appNotification('success', 'Success', 'Policy Added');
    if (!isUser(familyMemberId)) dispatch(fetchFamilyDashboardData(familyMemberId));
    const review = await dispatch(familyReviewApi());
    const isOver = count === 0 && review?.status === 200 && !withPending(review.data.data).length;
    return { insuranceCount: ids.length, isOver };
  }

  const leadOn = ({ insuranceCount, isOver }: Awaited<ReturnType<typeof assign>>, { name = '' }: Profile) => {
    // If more policies are left, a dialog names the new owner.
    dispatch(staticDataActions.policyCountStatus(isOver ? null : { insuranceCount, name }));
    navigation.navigate('DashboardNavigator', {
      screen: 'PolicyFetched',
      params: { navigationKey: isOver ? 'goToFamilyDashboard' : 'successModal' },
    });
  };

  const send = (profile: Profile, fromSheet = false) => {
    setIsFromSheet(fromSheet);
    run(() => inTurn(() => assign(profile)), { lead: (assigned) => leadOn(assigned, profile) });
  };

  return (
    <View style={styles.page}>
      <HeaderBand style={styles.header}>
        <PageHeader title="Confirm member" onBack={goBack} />
      </HeaderBand>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {found && (
          <View style={styles.found}>
            <View style={styles.row}>
              <ProfileImg size={50} />
              <View style={styles.texts}>
                <TextComponent variant="DMSansSemiBold14" style={styles.name}>
                  {shortName(found.name)}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.relation}>
                  not added
                </TextComponent>
              </View>
            </View>
            <ThemeButtonNew
              title="Add and assign"
              variant="outline"
              disabled={isSending}
              onPress={() => openSheet('found')}
            />
          </View>
        )}
        {profiles.map((profile) => {
          const isChosen = !!chosen && sameMember(chosen.familyMemberId, profile.familyMemberId);
          return (
            <Touchable
              key={String(profile.familyMemberId)}
              role="radio"
              aria-checked={isChosen}
              disabled={isSending}
              onPress={() => setChosen(isChosen ? undefined : profile)}
              style={[styles.row, styles.profile, isChosen && styles.chosen]}
            >
              <ProfileImg uri={profile.profileUrl} size={50} />
              <View style={styles.texts}>
                <TextComponent variant="DMSansSemiBold14" style={styles.name}>
                  {shortName(profile.name)}
                </TextComponent>
                <TextComponent variant="DMSansRegular12" style={styles.relation}>
                  {profile.relation}
                </TextComponent>
              </View>
              <SvgImage source={{ uri: isChosen ? selected : notSelected() }} style={styles.mark} />
            </Touchable>
          );
        })}
        {!family && home.hasError && (
          <View style={styles.failure}>
            <DataFetchingCard dataStatus={home} retryCall={reloadMembers} />
          </View>
        )}
        <Touchable disabled={isSending} onPress={() => openSheet('new')} style={[styles.row, styles.add]}>
          <SvgImage source={{ uri: plus(ink.brand) }} style={styles.plus} />
          <TextComponent variant="DMSansSemiBold14" style={{ color: ink.brand }}>
            Move to new profile
          </TextComponent>
        </Touchable>
      </ScrollView>
      <Leaving duration={500}>
        {chosen && (
          <BottomBar key="bar">
            <View style={styles.half}>
              <ThemeButtonNew title="Cancel" variant="outline" disabled={isSending} onPress={goBack} />
            </View>
            <View style={styles.half}>
              <ThemeButtonNew
                title="Confirm"
                showArrow
                disabled={!policyId.length}
                loading={isSending}
                onPress={() => send(chosen)}
              />
            </View>
          </BottomBar>
        )}
      </Leaving>
      <DashBoardModal
        modalVisible={!!sheet}
        toggleModal={() => setSheet(undefined)}
        prefillData={sheet === 'found' && found ? { ...found, known } : undefined}
        isAccessKeyScreen
        grantAccessKey={(saved) => {
          const familyMemberId = memberIdOf(saved);
          if (familyMemberId === false) return;
          const profile = { familyMemberId, name: saved.name };
          setChosen(profile);
          send(profile, true);
        }}
      />
      <DataFetchingModal
        dataStatus={{ loading: isSending && isFromSheet, hasError: false }}
        retryCall={() => undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F6F7FA' },
  header: { borderBottomWidth: 1, borderColor: ink.line, backgroundColor: ink.onDark },
  content: { gap: 12, padding: 16, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  name: { color: ink.text },
  relation: { color: ink.muted },
  found: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#8D9AB3',
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  profile: { padding: 12, borderWidth: 1, borderColor: '#E3E9FC', borderRadius: 12, backgroundColor: ink.onDark },
  chosen: { borderColor: '#0040FF', boxShadow: '0px 2px 8px rgba(42, 113, 253, 0.3)' },
  mark: { width: 22, height: 22 },
  failure: { height: 96 },
  add: { alignSelf: 'center', padding: 12 },
  plus: { width: 16, height: 16 },
  half: { flex: 1 },
});
