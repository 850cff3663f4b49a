import { useState } from 'react';
import { getSosPolicyList } from '@/api';
import type { Policy } from '@/api/types/policies';
import type { MemberId } from '@/common/members';
import { heldTokens } from '@/store';
import { useLoad } from '@/ui/useLoad';

/** A person's policies of one category, for the helplines of their insurers. */
export function usePolicies(
  categoryName: 'Health' | 'Motor',
  ownerId: MemberId,
  onLoad?: (policies: Policy[]) => void,
) {
  const [policies, setPolicies] = useState<Policy[]>();
  const { dataStatus, retry } = useLoad(async () => {
    const reply = await getSosPolicyList({ ...heldTokens(), id: ownerId });
    if (reply.status !== 200 || !reply.data.status || !Array.isArray(reply.data.data)) return undefined;
    const found = reply.data.data.filter((policy) => policy.categoryName === categoryName);
    setPolicies(found);
    onLoad?.(found);
    return reply;
  });
  return { policies, dataStatus, retry: () => void retry() };
}
