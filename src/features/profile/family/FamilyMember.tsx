import { useEffect, useState } from 'react';
import type { Id } from '@/api/types/common';
import type { FamilyPolicyData } from '@/api/types/home';
import { plusRing } from '@/assets/icons';
import { familyHeader } from '@/assets/profile/pictures';
import { sameMember } from '@/common/members';
import { DashBoardModal } from '@/features/family';
import { AddFamilyMembers } from '@/features/portfolio';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData } from '@/store';
import { useGetDashboardDataHook, usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { MemberMenu } from '@/ui/MemberMenu';
import { useFetched } from '@/ui/useFetched';
import { useFrozen } from '@/ui/useFrozen';
import { ProfilePage } from '../ProfilePage';
import { DeleteDialog } from './DeleteDialog';
import { MemberRow } from './MemberRow';

type Open = { type: 'add' } | { type: 'menu' | 'edit' | 'delete'; member: FamilyPolicyData; top?: number };

export function FamilyMember() {
  const [home, reloadHome] = useGetDashboardDataHook();
  usePolicyReviewPendingDataHook();
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const [open, setOpen] = useState<Open>();
  /** The home's list may still hold them for a while. */
  const [deleted, setDeleted] = useState<Id[]>([]);
  const close = () => setOpen(undefined);
  useEffect(() => callTrackEvent('Profile_FM_visited'), []);

  // Saving the first member reloads the list, and must not close the sheet in which it was done.
  const shown = useFrozen(home.loading || home.hasError ? null : home.data);
  if (!shown) {
    return (
      <ProfilePage title="Family members" picture={familyHeader}>
        <DataFetchingCard dataStatus={home} retryCall={reloadHome} />
      </ProfilePage>
    );
  }

  const isThere = ({ relation, familyMemberId }: FamilyPolicyData) =>
    relation !== 'dummy' && !deleted.some((id) => sameMember(id, familyMemberId));
  const members = shown.familyPortfolio?.policyData?.filter(isThere) ?? [];
  /** The home's entry may lack the date of birth. */
  const recordOf = (member: FamilyPolicyData) =>
    family?.familyMemberList?.find((each) => sameMember(each.familyMemberId, member.familyMemberId)) ?? member;

  return (
    <ProfilePage title="Family members" picture={familyHeader}>
      {members.map((member) => (
        <MemberRow
          key={member.familyMemberId}
          member={member}
          onMenu={(top) => setOpen({ type: 'menu', member, top })}
        />
      ))}
      {members.length > 0 ? (
        <OnboardButton
          title="Add family members"
          variant="outlined"
          showArrow={false}
          svgUrl={plusRing(ink.brand)}
          onPress={() => setOpen({ type: 'add' })}
        />
      ) : (
        <AddFamilyMembers page="Profile" />
      )}

      {open?.type === 'menu' && (
        <MemberMenu
          top={open.top ?? 0}
          onEdit={() => setOpen({ type: 'edit', member: open.member })}
          onDelete={() => setOpen({ type: 'delete', member: open.member })}
          onClose={close}
        />
      )}
      {open?.type === 'add' && <DashBoardModal modalVisible toggleModal={close} />}
      {open?.type === 'edit' && (
        <DashBoardModal
          modalVisible
          toggleModal={close}
          editFamilyDetails
          filteredFamilyMembers={recordOf(open.member)}
        />
      )}
      {open?.type === 'delete' && open.member.familyMemberId != null && (
        <DeleteDialog
          familyMemberId={open.member.familyMemberId}
          onDeleted={(id) => setDeleted([...deleted, id])}
          onClose={close}
        />
      )}
    </ProfilePage>
  );
}
