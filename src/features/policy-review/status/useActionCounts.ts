import { useEffect, useRef, useState } from 'react';
import type { SyncEntry } from '@/api/types/policyImports';
import { useAppSelector } from '@/store';
import { policySyncCurrentSyncCountAsyncAction } from '@/store/actions';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In milliseconds, from one reply to the next request. */
const PAUSE = 30_000;

/**
 * How many policies and people of an import need action. While something is left and the screen is in front, the numbers
 * are loaded again and again. Stored numbers may be out of date: nothing is shown before the first load has ended.
 */
export function useActionCounts(entry: SyncEntry) {
  const isFocused = useScreenFocus();
  const stored = useAppSelector(({ getPolicyStatus }) => getPolicyStatus.currentSyncData?.[entry.eventId]);
  const [isCounted, setIsCounted] = useState(false);
  if (isCounted && !isFocused) setIsCounted(false);
  const running = useRef<Promise<unknown>>(undefined);

  // Each new status of the imports brings a new entry, and its numbers are loaded then.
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
