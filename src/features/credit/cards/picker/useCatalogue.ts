import { useEffect, useEffectEvent, useState } from 'react';
import type { CardIssuerGroup } from '@/api/types/creditCards';
import { latest } from '@/common/session';
import { getCreditCardListAsyncAction } from '@/store/actions';

export type CardType = 'credit' | 'debit';

const nothing = { banks: [] as CardIssuerGroup[], filterValues: [] as string[] };

/** The cards of all banks. Of loads that overlap the latest counts, or debit cards would stand among the credit cards. */
export function useCatalogue(filterValue: string, cardType: CardType) {
  const [begin] = useState(latest);
  const [catalogue, setCatalogue] = useState(nothing);
  const [dataStatus, setDataStatus] = useState({ loading: true, hasError: false });

  const load = async () => {
    const isLatest = begin();
    setDataStatus({ loading: true, hasError: false });
    const reply = await getCreditCardListAsyncAction({ filterValue, cardType }).catch(() => undefined);
    if (!isLatest()) return;
    const { banks, filterValues } = reply?.data?.data ?? {};
    setCatalogue({ banks: banks ?? [], filterValues: filterValues ?? [] });
    setDataStatus({ loading: false, hasError: !reply });
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), [filterValue, cardType]);

  return { ...catalogue, dataStatus, retry: load };
}
