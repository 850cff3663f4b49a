import { billsIn } from '@/common/rules/bills';
import { fetchBbspsCategory, fetchFamilyData, fetchUpcomingPayments } from '@/store';
import { useFetched } from '@/ui/useFetched';

/** The categories of bills, loaded at each opening. */
export const useCategories = () => useFetched('bbpsCategory', { load: fetchBbspsCategory, anew: 'opening' });

/** The due bills, loaded at each opening of a screen. */
export function useDueBills() {
  const { data, ...rest } = useFetched('upcomingPayments', { load: fetchUpcomingPayments, anew: 'opening' });
  // The cards say whose bills these are.
  const { data: family } = useFetched('familyData', fetchFamilyData);
  const groups = data?.data?.payments ?? [];
  return { ...rest, family, groups, bills: billsIn(groups) };
}
