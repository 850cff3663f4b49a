import type { Policy, PolicySummary } from '@/api/types/policies';

export type ListTab = 'active' | 'inactive' | 'renewals';

const shownStatuses: Partial<Record<ListTab, string[]>> = {
  active: ['active', 'inforce', 'paid_up', 'upcoming'],
  inactive: ['surrendered', 'lapsed', 'discontinued', 'in_active'],
};

export const ALL = 'All';

const isSame = (a: string | undefined, b: string) => a?.trim().toLowerCase() === b.trim().toLowerCase();

/** The category as the summary spells it: links and other screens have their own ways. */
export const categoryNamed = (summary: PolicySummary | null, name: string | undefined) =>
  !name || isSame(name, ALL)
    ? ALL
    : (summary?.categoryWiseData?.find(({ categoryName }) => isSame(categoryName, name))?.categoryName ?? name);

/** The policies of a category in the server's order, each under the names where it stands. */
const rowsOf = (summary: PolicySummary, category: string): Policy[] =>
  (summary.categoryWiseData ?? [])
    .filter(({ categoryName }) => category === ALL || categoryName === category)
    .flatMap(({ categoryName, subCategoryWiseData }) =>
      (subCategoryWiseData ?? []).flatMap(({ subCategoryName, policyWiseData }) =>
        (policyWiseData ?? []).map((policy) => ({ ...policy, categoryName, subCategoryName })),
      ),
    );

/** What a tab lists. Cover that is still to begin stands apart; a status that nobody knows shows nowhere. */
export function listedPolicies(summary: PolicySummary, category: string, tab: ListTab) {
  const rows = rowsOf(summary, category).filter(({ status = '' }) => shownStatuses[tab]?.includes(status));
  return {
    policies: rows.filter(({ status }) => status !== 'upcoming'),
    upcoming: rows.filter(({ status }) => status === 'upcoming'),
  };
}
