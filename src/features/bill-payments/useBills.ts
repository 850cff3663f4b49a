import { fetchBbspsCategory, fetchFamilyData, fetchUpcomingPayments } from '@/store';
import { billsIn } from '@/ui/payments/PaymentCarousel';
import { useFetched } from '@/ui/useFetched';

/** The categories of bills, loaded at each opening. */
export const useCategories = () => useFetched('bbpsCategory', { load: fetchBbspsCategory, anew: 'opening' });

/** What is due, loaded at each opening: bills that were saved last week would count their days from today. */
export function useDueBills() {
  const { data, ...rest } = useFetched('upcomingPayments', { load: fetchUpcomingPayments, anew: 'opening' });
  // The cards say whose bills these are.
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const groups = data?.data?.payments ?? [];
  return { ...rest, family, groups, bills: billsIn(groups) };
}
