import type { CategoryPolicies, PolicySummary } from '@/api/types/policies';

const isCovered = ({ activePolicyCount = 0 }: CategoryPolicies, upcoming: number) =>
  activePolicyCount > 0 || upcoming > 0;

/** What the user's own page shows, from its top to its foot. */
export function ownSections(summary: PolicySummary, cardCount: number) {
  const { aggregationSummary: totals, categoryWiseData, groupPolicyData } = summary;
  const rows = categoryWiseData ?? [];
  const corporate = groupPolicyData?.productTypeWiseData ?? [];
  const inactiveCount = totals?.inActivePolicyCount ?? 0;
  const upcomingCount = totals?.upcomingPolicyCount ?? 0;
  const hasOnlyOthers = rows.length === 0 && inactiveCount === 0 && upcomingCount === 0;

  const categories = rows
    .filter((row) => isCovered(row, upcomingCount))
    .map((row) => ({
      row,
      total: totals?.categoryWiseYearlyPremium?.find(({ category }) => category === row.categoryName),
    }));
  return {
    hasTotals: rows.length > 0 && Number(totals?.policyCount ?? 1) !== 0,
    corporate,
    /** A user without policies of their own sees those of the employer at once. */
    isCorporateOpen: hasOnlyOthers,
    categories,
    cardCount,
    inactiveCount,
    isEmpty: hasOnlyOthers && corporate.length === 0 && cardCount === 0,
  };
}
