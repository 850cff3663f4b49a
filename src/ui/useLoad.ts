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
 * while the next one is on its way. `retry` never rejects, and gives the new reply if there is one. A rejection of `load` is
 * a failure, and so is a reply without a status of 200: return the reply from `load`. For data of a slice of the store take
 * `useFetched`.
 */
export function useLoad<Reply extends Outcome<unknown> | undefined>(load: () => Promise<Reply>, key: Key = true) {
  type Success = Extract<Reply, ApiResponse<unknown>>;
  const [last, setLast] = useState<Load<Success>>({ dataStatus: idle });
  const running = useRef<Key>(null);
  const isLoaded = last.key === key;

  const retry = async () => {
    if (running.current === key) return undefined;
    running.current = key;
    setLast(({ reply }) => ({ key, dataStatus: busy, reply }));
    const outcome = await load().catch(() => undefined);
    const reply = outcome?.status === 200 ? (outcome as Success) : undefined;
    // Another key may have taken its place meanwhile.
    if (running.current === key) {
      running.current = null;
      setLast({ key, dataStatus: { loading: false, hasError: !reply }, reply });
    }
    return reply;
  };

  const start = useEffectEvent(() => {
    if (key && !isLoaded) void retry();
  });
  useEffect(() => start(), [key]);

  return { reply: last.reply, dataStatus: !key ? idle : isLoaded ? last.dataStatus : busy, retry };
}
