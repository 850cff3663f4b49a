import type { CategoryPolicies, Policy } from '@/api/types/policies';

/** A policy with its category and sub-category. */
export interface ListedPolicy {
  policy: Policy;
  categoryId?: number;
  categoryName?: string;
  subCategoryId?: number;
  subCategoryName?: string;
}

/** The policies of a summary, in the server's order. */
export const listedPolicies = (tree: { categoryWiseData?: CategoryPolicies[] | null } | null | undefined) =>
  (tree?.categoryWiseData ?? []).flatMap(({ categoryId, categoryName, subCategoryWiseData }) =>
    (subCategoryWiseData ?? []).flatMap(({ subCategoryId, subCategoryName, policyWiseData }) =>
      (policyWiseData ?? []).map(
        (policy): ListedPolicy => ({ policy, categoryId, categoryName, subCategoryId, subCategoryName }),
      ),
    ),
  );

export const isUpcoming = ({ policy }: ListedPolicy) => policy.status === 'upcoming';
