import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { usePolicySummary } from '@/ui/usePolicySummary';
import { findPolicy, type PolicyView } from './rules';
import { idle, useLookedUp } from './useLookedUp';

/** The policy of a route, from the summary of its owner. Until the summary is loaded, the opener's copy is shown. */
export function usePolicyView(params: NonNullable<PolicyDetailsScreens['PolicyDetails']>) {
  const { policyId, Policy, categoryName, subCategoryName, ...whose } = params;
  const summary = usePolicySummary(whose.familyMemberId);
  const found = findPolicy(summary.data?.categoryWiseData, policyId ?? Policy?.policyId);
  const { dataStatus, isGone } = useLookedUp(summary, !!found);
  const policy = found?.policy ?? (isGone ? undefined : Policy);
  const view: PolicyView = {
    ...whose,
    policy: policy ?? {},
    categoryName: categoryName || found?.categoryName || policy?.categoryName,
    subCategoryName: subCategoryName || found?.subCategoryName || policy?.subCategoryName,
  };
  return { view, isGone, dataStatus: policy ? idle : dataStatus, retry: summary.retry };
}
