import dayjs from 'dayjs';
import type { Policy } from '@/api/types/policies';
import { policyFigures } from '@/common/rules/figures';
import type { Figure } from '@/ui/figures';

const DAY = 86_400_000;

/** A day that has begun counts: 36 hours are 2 days. */
export function calculateDueDate(dueDate: string | undefined, today: number) {
  const date = dayjs(dueDate ?? '');
  if (!date.isValid()) return dueDate ?? '';
  const days = Math.ceil((date.valueOf() - today) / DAY);
  return `Due in ${days} days (${date.format('MMM D, YYYY')})`;
}

/** The three figures on the card of a listed policy. A pension shows its start date in place of a cover. */
export function cardFigures(policy: Policy): Figure[] {
  const { cover, premium, term } = policyFigures(policy, policy.categoryName, policy.subCategoryName);
  const first =
    policy.subCategoryName === 'Retirement Plan' ? (['Start date', policy.startDate || 'N/A'] as const) : cover;
  return [first, premium, ['Policy Term', term]];
}
