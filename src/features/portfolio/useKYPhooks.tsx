import { useState } from 'react';
import type { Policy } from '@/api/types/policies';
import { lateSheet } from '@/ui/lateParts';

const KnowYourPolicySheet = lateSheet(
  async () => (await import('./KnowYourPolicySheet')).KnowYourPolicySheet,
  ({ onClose }) => onClose,
);

/**
 * The sheet that explains a policy: whether it is open, the toggle that takes the policy, and the sheet itself,
 * which the caller draws.
 */
export function useKYPhooks() {
  const [policy, setPolicy] = useState<Policy>();
  const toggle = (next?: Policy) => setPolicy((open) => (open ? undefined : next));
  const sheet = policy && <KnowYourPolicySheet policy={policy} onClose={() => setPolicy(undefined)} />;
  return [policy !== undefined, toggle, sheet] as const;
}
