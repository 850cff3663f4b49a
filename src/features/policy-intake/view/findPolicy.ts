import type { FamilyReviewEntry } from '@/api/types/familyReview';
import type { CategoryPolicies } from '@/api/types/policies';
import type { AddPolicyParamList } from '@/navigation/params/policy-intake';
import type { PolicyDraft } from '@/store';

export type ViewParams = NonNullable<AddPolicyParamList['PolicyViewRouter']>;

type Tree = { categoryWiseData?: CategoryPolicies[] | null };

/** Ids come as texts from links and as numbers from the server. */
const isSame = (a: unknown, b: unknown) => String(a) === String(b);

/** The waiting policies of one person. `place` counts only people who have any. */
export const pendingOf = (people: FamilyReviewEntry[] | null | undefined, place: number | undefined) =>
  place === undefined ? undefined : people?.filter(({ policyPending }) => policyPending !== null)[place]?.policyPending;

/** The policy that a screen was opened for, with the names of its kind. */
export function findPolicy(
  tree: Tree | null | undefined,
  { categoryId, subCategoryId, policyId }: ViewParams,
): PolicyDraft | undefined {
  const category = tree?.categoryWiseData?.find((each) => isSame(each.categoryId, categoryId));
  const subCategory = category?.subCategoryWiseData?.find((each) => isSame(each.subCategoryId, subCategoryId));
  const policy = subCategory?.policyWiseData?.find((each) => isSame(each.policyId, policyId));
  if (!policy) return undefined;
  return {
    ...policy,
    insuredDetails: policy.insuredDetails ?? [],
    nomineeDetails: policy.nomineeDetails ?? [],
    category: category?.categoryName,
    subCategory: subCategory?.subCategoryName,
  };
}
