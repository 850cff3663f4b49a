import { useState } from 'react';
import { getSosPolicyList } from '@/api';
import type { Policy } from '@/api/types/policies';
import { isUser, type MemberId } from '@/common/members';
import { dataFor, signedInTokens, useAppSelector } from '@/store';
import { useLoad } from '@/ui/useLoad';

type Category = 'Health' | 'Motor';

/** What the phone knows of them from the portfolio. */
function useHeldPolicies(categoryName: Category, ownerId: MemberId) {
  const summary = useAppSelector(({ dashboardData, familyDashboardData }) =>
    isUser(ownerId) ? dashboardData.data : dataFor(familyDashboardData, ownerId),
  );
  const policies = (summary?.categoryWiseData ?? [])
    .filter((category) => category.categoryName === categoryName)
    .flatMap(({ subCategoryWiseData }) => subCategoryWiseData ?? [])
    .flatMap(({ subCategoryName, policyWiseData }) =>
      (policyWiseData ?? []).map((policy): Policy => ({ subCategoryName, ...policy })),
    );
  return policies.length ? policies : undefined;
}

/**
 * A person's policies of one category, for the helplines of their insurers. Until they come, and without a line, those
 * that the phone holds already.
 */
export function usePolicies(categoryName: Category, ownerId: MemberId, onLoad?: (policies: Policy[]) => void) {
  const held = useHeldPolicies(categoryName, ownerId);
  const [loaded, setLoaded] = useState<Policy[]>();
  const { dataStatus, retry } = useLoad(async () => {
    const reply = await getSosPolicyList({ ...signedInTokens(), id: ownerId });
    if (reply.status !== 200 || !reply.data.status || !Array.isArray(reply.data.data)) return undefined;
    const found = reply.data.data.filter((policy) => policy.categoryName === categoryName);
    setLoaded(found);
    onLoad?.(found);
    return reply;
  });
  return { policies: loaded ?? held, dataStatus, retry };
}
