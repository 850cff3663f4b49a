import type { CategoryPolicies, Policy } from '@/api/types/policies';

/** A policy and where it is listed. */
export interface ListedPolicy {
  policy: Policy;
  categoryId?: number;
  categoryName?: string;
  subCategoryId?: number;
  subCategoryName?: string;
}

/** The policies of a summary, in its order. */
export const listedPolicies = (tree: { categoryWiseData?: CategoryPolicies[] | null } | null | undefined) =>
  (tree?.categoryWiseData ?? []).flatMap(({ categoryId, categoryName, subCategoryWiseData }) =>
    (subCategoryWiseData ?? []).flatMap(({ subCategoryId, subCategoryName, policyWiseData }) =>
      (policyWiseData ?? []).map(
        (policy): ListedPolicy => ({ policy, categoryId, categoryName, subCategoryId, subCategoryName }),
      ),
    ),
  );

export const isUpcoming = ({ policy }: ListedPolicy) => policy.status === 'upcoming';
