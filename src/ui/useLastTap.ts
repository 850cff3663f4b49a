import { useEffect, useEffectEvent, useState } from 'react';
import { useBusy } from './useBusy';

/**
 * For a list whose entries open after a call. A tap on another entry takes the place of the last tap, and the entry
 * opens only while the user looks at the list. The first value is the entry that is being opened. A tap on nothing only
 * ends the last one.
 */
export function useLastTap<Entry, Reply>(
  ask: (entry: Entry) => Promise<Reply>,
  lead: (reply: Reply, entry: Entry) => void,
) {
  const [{ entry, count }, setTap] = useState<{ entry?: Entry; count: number }>({ count: 0 });
  const [isBusy, run] = useBusy(count);
  const open = useEffectEvent(() => {
    if (entry !== undefined) void run(() => ask(entry), { lead: (reply) => lead(reply, entry) });
  });
  useEffect(() => open(), [count]);
  const opening = isBusy ? entry : undefined;
  const tap = (next?: Entry) => {
    if (next !== opening) setTap({ entry: next, count: count + 1 });
  };
  return [opening, tap] as const;
}
