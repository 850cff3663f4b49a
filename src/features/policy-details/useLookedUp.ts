import { useEffect, useEffectEvent, useState } from 'react';
import type { DataStatus } from '@/ui/DataFetchingCard';
import type { Fetched } from '@/ui/useFetched';

export const idle: DataStatus = { loading: false, hasError: false };

/**
 * Whether a policy is still being looked up in its owner's summary, or doesn't exist. A policy that the summary lacks
 * may be new, so the summary is loaded once more.
 */
export function useLookedUp({ data, dataStatus, reloadStatus, retry }: Fetched<unknown>, isFound: boolean) {
  const [hasLookedAgain, setHasLookedAgain] = useState(data === null);
  const isDue = data !== null && !isFound && !hasLookedAgain;
  const lookAgain = useEffectEvent(() => {
    setHasLookedAgain(true);
    void retry();
  });
  useEffect(() => {
    if (isDue) lookAgain();
  }, [isDue]);

  if (isFound) return { dataStatus: idle, isGone: false };
  const status = isDue ? { loading: true, hasError: false } : data ? reloadStatus : dataStatus;
  return { dataStatus: status, isGone: !status.loading && !status.hasError };
}
