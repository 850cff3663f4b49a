import { useState } from 'react';
import type { Policy } from '@/api/types/policies';
import { PlainSheet } from '@/ui/plain';

/**
 * The sheet that explains a policy: whether it is open, the toggle that takes the policy, and the sheet itself,
 * which the caller draws.
 */
export function useKYPhooks() {
  const [policy, setPolicy] = useState<Policy>();
  const toggle = (next?: Policy) => setPolicy((open) => (open ? undefined : next));
  const sheet = policy && <PlainSheet title="Know your policy" onClose={() => setPolicy(undefined)} />;
  return [policy !== undefined, toggle, sheet] as const;
}
