import { policyRenewStatusApi } from '@/store';
import { useFetched } from '@/ui/useFetched';
import { useFrozen } from '@/ui/useFrozen';
import type { PolicyView } from '../rules';

/**
 * Whether and when a premium is due. It is loaded again when the user comes back to the page, because the premium may
 * have been paid, or the policy edited.
 */
export function useRenewal({ policy: { policyId }, familyMemberId }: PolicyView) {
  const rules = { load: policyRenewStatusApi, anew: 'focus', mayBeNull: true } as const;
  return useFrozen(useFetched('policyRenewalStatus', rules, policyId ?? '', familyMemberId).data?.data);
}
