import type { GroupPolicyRecord } from '@/api/types/policies';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { useLookedUp } from '../useLookedUp';
import { findGroupPolicy } from './rules';

interface Wanted {
  /** This or the opener's record. */
  policyId?: Id;
  Policy?: GroupPolicyRecord;
  familyMemberId?: MemberId;
}

/**
 * The policy that a route asks for: `policy` is the opener's record where it gave one, `stored` is what the summary
 * holds now, with a nominee who was added meanwhile.
 */
export function useGroupPolicy({ policyId, Policy, familyMemberId }: Wanted) {
  const summary = usePolicySummary(familyMemberId);
  const { data, retry } = summary;
  const found = findGroupPolicy(data?.groupPolicyData, policyId ?? Policy?.policyId);
  const stored: Partial<GroupPolicyRecord> = (data ? found : Policy) ?? {};
  const policy = (policyId === undefined && Policy) || stored;
  // The opener's record is there at once.
  return { policy, stored, ...useLookedUp(summary, !!(Policy || found)), retry };
}
