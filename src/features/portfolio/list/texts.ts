import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import type { Figure } from '@/ui/figures';

/** The three figures on the card of a listed policy. A pension shows its start date in place of a cover. */
export function cardFigures(policy: Policy): Figure[] {
  const { cover, premium, term } = policyFigures(policy, policy.categoryName, policy.subCategoryName);
  const first =
    policy.subCategoryName === 'Retirement Plan' ? (['Start date', policy.startDate || 'N/A'] as const) : cover;
  return [first, premium, ['Policy Term', term]];
}
