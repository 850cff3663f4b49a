import type { PrepaidPlan } from '@/api/types/payments';

/** The plans that hold a text as it was typed; only their descriptions are read without regard to capitals. */
export function plansWith(plans: PrepaidPlan[] | null | undefined, search: string) {
  if (!search.trim()) return plans ?? [];
  return (plans ?? []).filter(
    ({ planDescription = '', amount, talkTime, validity, data }) =>
      planDescription.toLowerCase().includes(search.toLowerCase()) ||
      [amount, talkTime, validity, data].some((value) => value != null && String(value).includes(search)),
  );
}
