import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '@/api';
import type { PaymentsPage } from '@/api/types/payments';
import { inTime } from '@/common/inTime';
import { latest } from '@/common/session';
import type { DataStatus } from '../DataFetchingCard';

interface Pages<Payment> {
  query: string;
  months: NonNullable<PaymentsPage<Payment>['payments']>;
  cursor: string | null;
  hasEnded: boolean;
  dataStatus: DataStatus;
}

const idle: DataStatus = { loading: false, hasError: false };

const none = (query: string): Pages<never> => ({
  query,
  months: [],
  cursor: null,
  hasEnded: false,
  dataStatus: { loading: true, hasError: false },
});

/**
 * Payments, page by page. `load` gets the cursor, null for the first page, and returns what the thunk resolves with.
 * `query` holds search, filters and vehicle as one text: when it changes, the list starts anew and drops late pages.
 */
export function usePaymentPages<Payment>(
  query: string,
  load: (lastPaymentDateTime: string | null) => Promise<Outcome<PaymentsPage<Payment>> | undefined>,
) {
  const [held, setHeld] = useState<Pages<Payment>>(() => none(query));
  const [begin] = useState(latest);
  const pages: Pages<Payment> = held.query === query ? held : none(query);

  const fetch = (from: Pages<Payment>) => {
    const isLatest = begin();
    setHeld({ ...from, dataStatus: { loading: true, hasError: false } });
    const end = (reply?: Awaited<ReturnType<typeof load>>) => {
      if (!isLatest()) return;
      const page = reply?.status === 200 ? reply.data.data : undefined;
      if (!page) {
        setHeld({ ...from, dataStatus: { loading: false, hasError: true } });
        return;
      }
      const { payments: months = [], lastPaymentDateTime: cursor = null } = page;
      const hasEnded = !months?.length || !cursor;
      setHeld({ query, months: [...from.months, ...(months ?? [])], cursor, hasEnded, dataStatus: idle });
    };
    return inTime(load(from.cursor), end);
  };

  const start = useEffectEvent(() => void fetch(none(query)));
  useEffect(() => start(), [query]);

  const { months, dataStatus, hasEnded } = pages;
  return {
    /** A month that goes on from the page before gets no second heading. */
    months: months.map(({ monthYear, transactions }, index) => ({
      heading: months[index - 1]?.monthYear === monthYear ? undefined : monthYear,
      transactions: transactions ?? [],
    })),
    /** The state of the last request. `DataFetchingCard` draws it below the list, or in place of an empty one. */
    dataStatus,
    /** The last page has loaded. */
    hasEnded,
    /** May be called at any time. Does nothing while a page loads, after the last page or after a failure. */
    loadMore: () => {
      if (!dataStatus.loading && !dataStatus.hasError && !hasEnded) void fetch(pages);
    },
    /** Loads the failed page again. */
    retry: () => {
      if (dataStatus.hasError) void fetch(pages);
    },
  };
}

export type PaymentPages<Payment> = ReturnType<typeof usePaymentPages<Payment>>;
