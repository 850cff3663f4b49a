import type { AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { getAllFamilyMembersData, getClientAccessDetailsValue, getPolicyDetailsValue, useAppSelector } from '@/store';
import { type Fetched, useFetched } from '@/ui/useFetched';
import { isShared } from './picking/rules';

/** How the last load ended, also where older data stays drawn: only a fresh reply says that there is nobody or nothing. */
const lastLoad = ({ data, dataStatus, reloadStatus }: Fetched<unknown>) => (data ? reloadStatus : dataStatus);

const anew = <Load>(load: Load) => ({ load, anew: 'focus' }) as const;

/** With whom policies are shared. */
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

/** What can be shared with this member, and what is. Without an id there is nothing to load. */
export function useShareable(familyId: Id | undefined) {
  const load = (id: Id | undefined) => (id ? getPolicyDetailsValue(id, 0) : noPolicies);
  const { data, dataStatus, retry } = useFetched('policyDetails', { load, anew: 'focus' }, familyId);
  return { reply: data?.data, dataStatus, retry };
}

/** Whether a policy is shared with this member already. What was sent without an answer can still be dropped. */
export function useIsShared(familyId: Id) {
  const unsure = useAppSelector(({ accessKeyState }) => accessKeyState.unsure[familyId]);
  return (policy: AccessKeyPolicy) => isShared(policy) && !unsure?.includes(String(policy.policyId));
}
