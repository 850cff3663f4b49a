import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import type { Figure } from '@/ui/figures';

/** What the card of a listed policy tells. A pension's cover is a matter of when it began. */
export function cardFigures(policy: Policy): Figure[] {
  const { cover, premium, term } = policyFigures(policy, policy.categoryName, policy.subCategoryName);
  const first =
    policy.subCategoryName === 'Retirement Plan' ? (['Start date', policy.startDate || 'N/A'] as const) : cover;
  return [first, premium, ['Policy Term', term]];
}
