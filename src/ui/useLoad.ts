import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiResponse, Outcome } from '@/api';
import type { DataStatus } from './DataFetchingCard';

type Key = string | number | boolean | null;

interface Load<Data> {
  key?: Key;
  dataStatus: DataStatus;
  reply?: ApiResponse<Data>;
}

const idle: DataStatus = { loading: false, hasError: false };
const busy: DataStatus = { loading: true, hasError: false };

/**
 * For data that a screen loads for itself: once when it opens, anew for each other `key`, and again on `retry`. Nothing
 * loads while the key is empty. `dataStatus` and `retry` go to `DataFetchingCard`; `reply` is the latest one, and stays
 * while the next one is on its way. A rejection is a failure, and so is a reply without a status of 200: return the
 * reply from `load`. For data of a slice of the store take `useFetched`.
 */
export function useLoad<Data>(load: () => Promise<Outcome<Data> | undefined>, key: Key = true) {
  const [last, setLast] = useState<Load<Data>>({ dataStatus: idle });
  const running = useRef<Key>(null);
  const isLoaded = last.key === key;

  const retry = async () => {
    if (running.current === key) return;
    running.current = key;
    setLast(({ reply }) => ({ key, dataStatus: busy, reply }));
    const reply = await load().catch(() => undefined);
    // Another key has taken its place meanwhile.
    if (running.current !== key) return;
    running.current = null;
    setLast(
      reply?.status === 200
        ? { key, dataStatus: idle, reply }
        : { key, dataStatus: { loading: false, hasError: true } },
    );
  };

  const start = useEffectEvent(() => {
    if (key && !isLoaded) void retry();
  });
  useEffect(() => start(), [key]);

  return { reply: last.reply, dataStatus: !key ? idle : isLoaded ? last.dataStatus : busy, retry: () => void retry() };
}
