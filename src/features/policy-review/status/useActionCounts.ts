import { useEffect, useRef, useState } from 'react';
import type { SyncEntry } from '@/api/types/policyImports';
import { useAppSelector } from '@/store';
import { policySyncCurrentSyncCountAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In milliseconds, from one answer to the next question. */
const PAUSE = 30_000;

/**
 * What of an import waits for the user. It is asked for as long as something does and the screen is in front. What was
 * stored before may be done by now: it counts only where the first answer fails.
 */
export function useActionCounts(entry: SyncEntry) {
  const isFocused = useScreenFocus();
  const stored = useAppSelector(({ getPolicyStatus }) => getPolicyStatus.currentSyncData?.[entry.eventId]);
  const [isCounted, setIsCounted] = useState(false);
  if (isCounted && !isFocused) setIsCounted(false);
  const running = useRef<Promise<unknown>>(undefined);

  // Each answer about the imports brings a new entry, and with it the question of how much is left.
  useEffect(() => {
    if (!isFocused || !entry.actionRequired) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = async () => {
      const { syncType: source, eventId: syncEventId } = entry;
      running.current ??= policySyncCurrentSyncCountAsyncAction({ source, syncEventId }).catch(() => undefined);
      await running.current;
      running.current = undefined;
      if (isOver) return;
      setIsCounted(true);
      timer = setTimeout(ask, PAUSE);
    };
    void ask();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [entry, isFocused]);

  const { policyActionCount, familyActionCount } = (entry.actionRequired && isCounted && stored) || {};
  return {
    policies: policyActionCount || 0,
    people: familyActionCount || 0,
    isLoading: !!entry.actionRequired && !isCounted,
  };
}
