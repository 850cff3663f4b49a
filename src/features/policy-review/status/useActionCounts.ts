import { useEffect, useRef, useState } from 'react';
import type { SyncEntry } from '@/api/types/policyImports';
import { useAppSelector } from '@/store';
import { policySyncCurrentSyncCountAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In milliseconds, from one answer to the next question. */
const PAUSE = 30_000;

/** What of an import waits for the user. It is asked for as long as something does and the screen is in front. */
export function useActionCounts(entry: SyncEntry) {
  const isFocused = useScreenFocus();
  const stored = useAppSelector(({ getPolicyStatus }) => getPolicyStatus.currentSyncData?.[entry.eventId]);
  const [isLoading, setIsLoading] = useState(false);
  const running = useRef<Promise<unknown>>(undefined);

  // Each answer about the imports brings a new entry, and with it the question of how much is left.
  useEffect(() => {
    if (!isFocused || !entry.actionRequired) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = async () => {
      setIsLoading(true);
      const { syncType: source, eventId: syncEventId } = entry;
      running.current ??= policySyncCurrentSyncCountAsyncAction({ source, syncEventId }).catch(() => undefined);
      await running.current;
      running.current = undefined;
      setIsLoading(false);
      if (!isOver) timer = setTimeout(ask, PAUSE);
    };
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [entry, isFocused]);

  if (!entry.actionRequired) return { policies: 0, people: 0, isLoading: false };
  return { policies: stored?.policyActionCount || 0, people: stored?.familyActionCount || 0, isLoading };
}
