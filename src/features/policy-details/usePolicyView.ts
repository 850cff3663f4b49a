import { useEffect, useEffectEvent, useState } from 'react';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import type { DataStatus } from '@/ui/DataFetchingCard';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { findPolicy, type PolicyView } from './rules';

const idle: DataStatus = { loading: false, hasError: false };

/**
 * The policy that a route asks for, as the summary of its owner holds it, and the opener's copy until it is there. A
 * policy that the summary lacks may be new: the summary loads once more.
 */
export function usePolicyView(params: NonNullable<PolicyDetailsScreens['PolicyDetails']>) {
  const { policyId, Policy, categoryName, subCategoryName, ...whose } = params;
  const { data, dataStatus, reloadStatus, retry } = usePolicySummary(whose.familyMemberId);
  const found = findPolicy(data?.categoryWiseData, policyId ?? Policy?.policyId);

  const [hasLookedAgain, setHasLookedAgain] = useState(data === null);
  const isDue = data !== null && !found && !hasLookedAgain;
  const lookAgain = useEffectEvent(() => {
    setHasLookedAgain(true);
    void retry();
  });
  useEffect(() => {
    if (isDue) lookAgain();
  }, [isDue]);

  const policy = found?.policy ?? Policy;
  const view: PolicyView = {
    ...whose,
    policy: policy ?? {},
    categoryName: categoryName || found?.categoryName || policy?.categoryName,
    subCategoryName: subCategoryName || found?.subCategoryName || policy?.subCategoryName,
  };
  const missing = isDue ? { loading: true, hasError: false } : data ? reloadStatus : dataStatus;
  return { view, dataStatus: policy ? idle : missing, retry };
}
