import { useEffect, useEffectEvent, useState } from 'react';
import { useBusy } from '../useBusy';

/**
 * For a list whose entries open after a call. A tap on another entry takes the place of the last tap, and the entry
 * opens only while the user looks at the list. The first value is the entry that is being opened.
 */
export function useLastTap<Entry, Reply>(
  ask: (entry: Entry) => Promise<Reply>,
  lead: (reply: Reply, entry: Entry) => void,
) {
  const [tap, setTap] = useState<{ entry: Entry; count: number }>();
  const [isBusy, run] = useBusy(tap?.count);
  const open = useEffectEvent(() => {
    if (tap) void run(() => ask(tap.entry), { lead: (reply) => lead(reply, tap.entry) });
  });
  useEffect(() => open(), [tap]);
  const opening = isBusy ? tap?.entry : undefined;
  return [opening, (entry: Entry) => entry !== opening && setTap({ entry, count: (tap?.count ?? 0) + 1 })] as const;
}
