import { useAppSelector } from '@/store';

/** The premiums that are due, in the server's order. */
export function useDuePremiums() {
  const groups = useAppSelector(({ upcomingPayments }) => upcomingPayments.data?.data?.payments) ?? [];
  return groups.flatMap((group) => (group?.insuranceCategory === true ? (group.bills ?? []) : []));
}
