import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { givenPeriod } from '@/common/period';
import { store, useAppSelector } from '@/store';
import { policySyncStatusAsyncAction } from '@/store/actions';
import type { DataStatus } from '@/ui/DataFetchingCard';
import { useBackgroundTimer } from '@/ui/useBackgroundTimer';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** In seconds, if the server gives no period. */
const PERIOD = 45;
/** In milliseconds, after a load. */
const REST = 15_000;

const periodNow = () => givenPeriod(store.getState().getPolicyStatus.data?.refreshFrequency, PERIOD);

/** The status of the imports. It is loaded when the screen comes to the front, and again a period after each reply. */
export function useImportStatus() {
  const data = useAppSelector(({ getPolicyStatus }) => getPolicyStatus.data);
  const isFocused = useScreenFocus();
  const [dataStatus, setDataStatus] = useState<DataStatus>({ loading: true, hasError: false });
  const [isResting, setIsResting] = useState(false);
  const [secondsLeft, restart] = useBackgroundTimer(periodNow());
  const isRunning = useRef(false);

  /** A load by the timer shows no spinner, only a failure. */
  async function load(isTimed = false) {
    if (!isTimed) setDataStatus({ loading: true, hasError: false });
    if (isRunning.current) return;
    isRunning.current = true;
    await inTime(policySyncStatusAsyncAction(), (reply) => {
      setDataStatus({ loading: false, hasError: !reply });
      if (!reply) return;
      setIsResting(true);
      setTimeout(() => setIsResting(false), REST);
    });
    isRunning.current = false;
    restart(periodNow());
  }

  const start = useEffectEvent((isTimed?: boolean) => void load(isTimed));
  useEffect(() => start(), []);
  // On another screen the user may have started or ended an import.
  const wasAway = useRef(false);
  useEffect(() => {
    if (isFocused && wasAway.current) start(true);
    wasAway.current = !isFocused;
  }, [isFocused]);
  const isDue = isFocused && secondsLeft === 0;
  useEffect(() => {
    if (isDue) start(true);
  }, [isDue]);

  return { data, dataStatus, isResting, retry: () => load(), lookAgain: () => load(true) };
}
