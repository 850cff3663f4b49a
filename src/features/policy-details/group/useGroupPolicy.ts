import type { GroupPolicyRecord } from '@/api/types/policies';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useLookedUp } from '../useLookedUp';
import { findGroupPolicy } from './rules';

interface Wanted {
  /** A link gives this id, a screen gives the record. */
  policyId?: Id;
  Policy?: GroupPolicyRecord;
  familyMemberId?: MemberId;
}

/**
 * The policy of a route. `policy` is the record that the opener gave, if any. `stored` is the summary's record, which
 * also has a nominee who was added since.
 */
export function useGroupPolicy({ policyId, Policy, familyMemberId }: Wanted) {
  const summary = usePolicySummary(familyMemberId);
  const { data, retry } = summary;
  const found = findGroupPolicy(data?.groupPolicyData, policyId ?? Policy?.policyId);
  const stored: Partial<GroupPolicyRecord> = (data ? found : Policy) ?? {};
  const policy = (policyId === undefined && Policy) || stored;
  // With a record from the opener there is nothing to wait for.
  return { policy, stored, ...useLookedUp(summary, !!(Policy || found)), retry };
}
