import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiResponse, Outcome } from '@/api';
import { inTime } from '@/common/inTime';
import { latest } from '@/common/session';
import type { DataStatus } from './DataFetchingCard';

type Key = string | number | boolean | null;

interface Load<Success> {
  key?: Key;
  dataStatus: DataStatus;
  reply?: Success;
  /** The key of `reply`. */
  replyKey?: Key;
}

const idle: DataStatus = { loading: false, hasError: false };
const busy: DataStatus = { loading: true, hasError: false };

/**
 * For data that a screen loads for itself: once when it opens, anew for each other `key`, and again on `retry`. Nothing
 * loads while the key is empty. `dataStatus` and `retry` go to `DataFetchingCard`; `reply` stays while `retry` loads the
 * next one. `lastReply` may still be that of the former key.
 *
 * `retry` always sends, so it also suits a reload after a change. It never rejects, and gives the new reply if there is
 * one. A rejection of `load` is a failure, and so is a reply without a status of 200: return the reply from `load`. For
 * data of a slice of the store take `useFetched`.
 */
export function useLoad<Reply extends Outcome<unknown> | undefined>(load: () => Promise<Reply>, key: Key = true) {
  type Success = Extract<Reply, ApiResponse<unknown>>;
  const [last, setLast] = useState<Load<Success>>({ dataStatus: idle });
  const [begin] = useState(latest);
  const shownKey = useRef<Key>(null);
  const isLoaded = last.key === key;

  const retry = () => {
    // A change may end after its key was replaced. Its reload tells the caller only.
    const isLatest = shownKey.current === key ? begin() : () => false;
    if (isLatest()) setLast((before) => ({ ...before, key, dataStatus: busy }));
    const end = (outcome?: Reply) => {
      const reply = outcome?.status === 200 ? (outcome as Success) : undefined;
      if (isLatest()) setLast({ key, dataStatus: { loading: false, hasError: !reply }, reply, replyKey: key });
      return reply;
    };
    return inTime(load(), end);
  };

  const start = useEffectEvent(() => {
    shownKey.current = key;
    if (key && !isLoaded) void retry();
  });
  useEffect(() => start(), [key]);

  return {
    reply: last.replyKey === key ? last.reply : undefined,
    lastReply: last.reply,
    dataStatus: !key ? idle : isLoaded ? last.dataStatus : busy,
    retry,
  };
}
