import { fetchFamilyData, type PolicyHolder, useAppSelector } from '@/store';
import { useFetched } from '@/ui/useFetched';

/** The people who may own a paid policy: the user first, then the family. */
export function usePolicyHolders() {
  const { data: family, dataStatus, retry } = useFetched('familyData', fetchFamilyData);
  const signedIn = useAppSelector(({ authState }) => authState.userDetails);
  const { fullName, profileImageUrl } = family?.userDetails ?? {};
  const user: PolicyHolder = {
    name: fullName || signedIn?.fullName || 'Self',
    relation: 'Self',
    familyMemberId: null,
    photoLink: profileImageUrl ?? null,
  };
  const holders: PolicyHolder[] = [user, ...(family?.familyMemberList ?? []).map((member) => ({ ...member }))];
  return { holders: family ? holders : undefined, dataStatus, retry };
}
