import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Outcome } from '@/api';
import type { DataStatus } from './DataFetchingCard';

/**
 * For what a screen loads for itself, once when it opens and again on `retry`. Both go to `DataFetchingCard`. A
 * rejection is a failure, and so is a reply without a status of 200: return the reply, or there is nothing to tell them
 * apart by. What a slice of the store holds is for `useFetched`.
 */
export function useLoad(load: () => Promise<Outcome<unknown> | undefined>) {
  const [dataStatus, setDataStatus] = useState<DataStatus>({ loading: true, hasError: false });
  const isRunning = useRef(false);

  const retry = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setDataStatus({ loading: true, hasError: false });
    const reply = await load().catch(() => undefined);
    isRunning.current = false;
    setDataStatus({ loading: false, hasError: reply?.status !== 200 });
  };

  const start = useEffectEvent(() => void retry());
  useEffect(() => start(), []);

  return { dataStatus, retry };
}
