import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { DataStatus } from './DataFetchingCard';

/** For what a screen loads for itself, once when it opens and again on `retry`. Both go to `DataFetchingCard`. */
export function useLoad(load: () => Promise<unknown>) {
  const [dataStatus, setDataStatus] = useState<DataStatus>({ loading: true, hasError: false });
  const isRunning = useRef(false);

  const retry = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setDataStatus({ loading: true, hasError: false });
    const hasError = await load().then(
      () => false,
      () => true,
    );
    isRunning.current = false;
    setDataStatus({ loading: false, hasError });
  };

  const start = useEffectEvent(() => void retry());
  useEffect(() => start(), []);

  return { dataStatus, retry };
}
