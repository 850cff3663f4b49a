import type { PrepaidPlan } from '@/api/types/payments';

/** The plans that contain the typed text. Capitals count, except in the descriptions. */
export function plansWith(plans: PrepaidPlan[] | null | undefined, search: string) {
  const isFound = ({ planDescription, amount, talkTime, validity, data }: PrepaidPlan) =>
    !search.trim() ||
    planDescription?.toLowerCase().includes(search.toLowerCase()) ||
    [amount, talkTime, validity, data].some((value) => value != null && String(value).includes(search));
  // A plan without a price can't be paid.
  return plans?.filter((plan) => !!plan.amount && isFound(plan)) ?? [];
}
