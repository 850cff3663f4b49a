import type { PolicyPerson } from '@/api/types/policies';
import { sameMember } from '@/common/members';
import { useAppSelector } from '@/store';

/** Whose the policy may be: the user and the family. */
export function useMemberChoices(): PolicyPerson[] {
  const user = useAppSelector(({ authState }) => authState.userDetails);
  const family = useAppSelector(({ homeState }) => homeState.dashboardData?.familyPortfolio?.policyData);
  return [
    { fkFamilyMemberId: null, name: user?.fullName, relation: 'Self', photoLink: user?.profileImageUrl },
    ...(family ?? [])
      // A "dummy" is an empty place for a person who can be added.
      .filter(({ relation }) => relation !== 'dummy')
      .map(({ familyMemberId, name, relation, profileUrl }) => ({
        ...{ fkFamilyMemberId: familyMemberId, name, relation },
        photoLink: profileUrl,
      })),
  ];
}

export const isChoice = (member: PolicyPerson | undefined) => (choice: PolicyPerson) =>
  member !== undefined && sameMember(choice.fkFamilyMemberId, member.fkFamilyMemberId) && choice.name === member.name;
