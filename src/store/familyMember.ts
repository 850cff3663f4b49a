import { isUser, type MemberId, sameMember } from '@/common/members';
import { store } from '.';

/**
 * The person record of a policy's owner: the user, a member of the family, or the given record if the owner is unknown.
 */
export function getFamilyMemberDetails({ name, familyMemberId }: { name: string; familyMemberId?: MemberId }) {
  const { authState, homeState } = store.getState();
  const user = authState.userDetails;
  if (isUser(familyMemberId) && name === user?.fullName) {
    return {
      name,
      relation: 'Self',
      profileUrl: user.profileImageUrl,
      familyMemberId: null,
      fkFamilyMemberId: null,
    };
  }
  const members = homeState.dashboardData?.familyPortfolio?.policyData ?? [];
  const member = !isUser(familyMemberId) && members.find((each) => sameMember(each.familyMemberId, familyMemberId));
  return member
    ? { ...member, fkFamilyMemberId: member.familyMemberId }
    : { name, familyMemberId, fkFamilyMemberId: familyMemberId };
}
