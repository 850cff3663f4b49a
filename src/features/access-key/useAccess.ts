import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { getAllFamilyMembersData, getClientAccessDetailsValue, getPolicyDetailsValue, useAppSelector } from '@/store';
import { type Fetched, useFetched } from '@/ui/useFetched';
import { isShared } from './picking/rules';

/** The status of the last load, even if older data is still shown. Only a fresh reply can show that a list is empty. */
const lastLoad = ({ data, dataStatus, reloadStatus }: Fetched<unknown>) => (data ? reloadStatus : dataStatus);

const anew = <Load>(load: Load) => ({ load, anew: 'focus' }) as const;

/** The members with whom policies are shared. */
export function useSharedMembers() {
  const fetched = useFetched('clientAccessDetails', anew(getClientAccessDetailsValue));
  return { members: fetched.data?.data?.familyDetailsList ?? [], status: lastLoad(fetched), retry: fetched.retry };
}

export function useFamily() {
  const fetched = useFetched('familyMembers', anew(getAllFamilyMembersData));
  const { userDetails: user, familyMemberList } = fetched.data?.data ?? {};
  return { user, members: familyMemberList ?? [], status: lastLoad(fetched), retry: fetched.retry };
}

const noPolicies = async () => undefined;

/** The policies that are or can be shared with this member. Without an id nothing is loaded. */
export function useShareable(familyId: Id | undefined) {
  const load = (id: Id | undefined) => (id ? getPolicyDetailsValue(id, 0) : noPolicies);
  const { data, dataStatus, retry } = useFetched('policyDetails', { load, anew: 'focus' }, familyId);
  return { reply: data?.data, dataStatus, retry };
}

/** Whether a policy is already shared with this member. One that was sent without an answer can still be deselected. */
export function useIsShared(familyId: Id) {
  const first = useAppSelector(({ accessKeyState }) => accessKeyState.sent[familyId]?.[0]?.seen);
  return (policy: AccessKeyPolicy) => isShared(policy) && (!first || !!first.shared[policy.policyId]);
}
