import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { now } from '@/common/clock';
import { store } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { useAppStatus } from '../useAppStatus';

/** In milliseconds. After so long the phone may be in another town. */
const A_WHILE = 300_000;

interface PositionOptions {
  onTaken?: () => void;
  /** False: doesn't ask for the permission, and shows no dialog. */
  asks?: boolean;
}

/**
 * Takes the phone's position once `mayStart` is true; `outcome` and `forget` go to `PositionDialog`. When the user comes
 * back to the app, it looks again after a refusal, which the phone's settings may have ended, and for a place that is old.
 */
export function usePosition(mayStart: boolean, { onTaken, asks = true }: PositionOptions = {}) {
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isLooking, setIsLooking] = useState(mayStart);
  const [last, setLast] = useState<PositionOutcome>();
  const hasStarted = useRef(false);
  const takenAt = useRef(0);

  const take = async (ask: boolean) => {
    setIsLooking(true);
    const taken = await takePosition({ ask });
    setIsLooking(false);
    setLast(taken);
    takenAt.current = now();
    // Whoever has picked a place needs no dialog about the phone's own at each visit.
    const hasPicked = taken === 'refused' && store.getState().location.manualLocationSet;
    if (ask && !hasPicked) setOutcome(taken);
    if (taken === 'taken') onTaken?.();
  };

  const start = useEffectEvent(() => void take(asks));
  useEffect(() => {
    if (!mayStart || hasStarted.current) return;
    hasStarted.current = true;
    start();
  }, [mayStart]);

  const appStatus = useAppStatus();
  const lookAgain = useEffectEvent(() => {
    const { manualLocationSet, locationName, isOld } = store.getState().location;
    const hasAged = Math.abs(now() - takenAt.current) > A_WHILE;
    // A place that the user has picked instead stays.
    const isDue = { refused: !manualLocationSet, notFound: isOld, taken: hasAged && !locationName, unavailable: false };
    if (last && isDue[last]) void take(false);
  });
  useEffect(() => {
    if (appStatus === 'active') lookAgain();
  }, [appStatus]);

  return { outcome, isRefused: last === 'refused', isLooking, forget: () => setOutcome(undefined) };
}
