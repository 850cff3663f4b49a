import type { CardIssuerGroup } from '@/api/types/creditCards';
import { getCreditCardListAsyncAction } from '@/store/actions';
import { useLoad } from '@/ui/useLoad';

export type CardType = 'credit' | 'debit';

const noBanks: CardIssuerGroup[] = [];
const noFilters: string[] = [];

/** The cards of all banks. */
export function useCatalogue(filterValue: string, cardType: CardType) {
  const load = () => getCreditCardListAsyncAction({ filterValue, cardType });
  const { lastReply, dataStatus, retry } = useLoad(load, `${cardType} ${filterValue}`);
  const { banks, filterValues } = lastReply?.data.data ?? {};
  return { banks: banks ?? noBanks, filterValues: filterValues ?? noFilters, dataStatus, retry };
}
