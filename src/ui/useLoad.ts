import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiResponse, Outcome } from '@/api';
import type { DataStatus } from './DataFetchingCard';

type Key = string | number | boolean | null;

interface Load<Success> {
  key?: Key;
  dataStatus: DataStatus;
  reply?: Success;
}

const idle: DataStatus = { loading: false, hasError: false };
const busy: DataStatus = { loading: true, hasError: false };

/**
 * For data that a screen loads for itself: once when it opens, anew for each other `key`, and again on `retry`. Nothing
 * loads while the key is empty. `dataStatus` and `retry` go to `DataFetchingCard`; `reply` is the latest one, and stays
 * while the next one is on its way. A rejection is a failure, and so is a reply without a status of 200: return the
 * reply from `load`. For data of a slice of the store take `useFetched`.
 */
export function useLoad<Reply extends Outcome<unknown> | undefined>(load: () => Promise<Reply>, key: Key = true) {
  type Success = Extract<Reply, ApiResponse<unknown>>;
  const [last, setLast] = useState<Load<Success>>({ dataStatus: idle });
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
        ? { key, dataStatus: idle, reply: reply as Success }
        : { key, dataStatus: { loading: false, hasError: true } },
    );
  };

  const start = useEffectEvent(() => {
    if (key && !isLoaded) void retry();
  });
  useEffect(() => start(), [key]);

  return { reply: last.reply, dataStatus: !key ? idle : isLoaded ? last.dataStatus : busy, retry: () => void retry() };
}
