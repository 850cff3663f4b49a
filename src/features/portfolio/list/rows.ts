import type { Policy, PolicySummary } from '@/api/types/policies';

export type ListTab = 'active' | 'inactive' | 'renewals';

const shownStatuses: Partial<Record<ListTab, string[]>> = {
  active: ['active', 'inforce', 'paid_up', 'upcoming'],
  inactive: ['surrendered', 'lapsed', 'discontinued', 'in_active'],
};

export const ALL = 'All';

const isSame = (a: string | undefined, b: string) => a?.trim().toLowerCase() === b.trim().toLowerCase();

/** The category as the summary spells it. Links and other screens may spell the name in another way. */
export const categoryNamed = (summary: PolicySummary | null, name: string | undefined) =>
  !name || isSame(name, ALL)
    ? ALL
    : (summary?.categoryWiseData?.find(({ categoryName }) => isSame(categoryName, name))?.categoryName ?? name);

/** The policies of a category in the server's order, each with the names of its category and sub-category. */
const rowsOf = (summary: PolicySummary, category: string): Policy[] =>
  (summary.categoryWiseData ?? [])
    .filter(({ categoryName }) => category === ALL || categoryName === category)
    .flatMap(({ categoryName, subCategoryWiseData }) =>
      (subCategoryWiseData ?? []).flatMap(({ subCategoryName, policyWiseData }) =>
        (policyWiseData ?? []).map((policy) => ({ ...policy, categoryName, subCategoryName })),
      ),
    );

/** What a tab lists. Policies that haven't started yet stand apart. A policy with an unknown status isn't shown. */
export function listedPolicies(summary: PolicySummary, category: string, tab: ListTab) {
  const rows = rowsOf(summary, category).filter(({ status = '' }) => shownStatuses[tab]?.includes(status));
  return {
    policies: rows.filter(({ status }) => status !== 'upcoming'),
    upcoming: rows.filter(({ status }) => status === 'upcoming'),
  };
}
