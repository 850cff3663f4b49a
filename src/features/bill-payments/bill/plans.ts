import type { PrepaidPlan } from '@/api/types/payments';

/** The plans that hold a text as it was typed; only their descriptions are read without regard to capitals. */
export function plansWith(plans: PrepaidPlan[] | null | undefined, search: string) {
  const isFound = ({ planDescription, amount, talkTime, validity, data }: PrepaidPlan) =>
    !search.trim() ||
    planDescription?.toLowerCase().includes(search.toLowerCase()) ||
    [amount, talkTime, validity, data].some((value) => value != null && String(value).includes(search));
  // Nobody can pay for one without a price.
  return plans?.filter((plan) => !!plan.amount && isFound(plan)) ?? [];
}
