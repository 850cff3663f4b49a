import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { store } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { useAppStatus } from '../useAppStatus';

interface PositionOptions {
  onTaken?: () => void;
  /** False: it only looks whether it may, and shows no dialog. */
  asks?: boolean;
}

/**
 * Takes the phone's position once `mayStart` says so; `outcome` and `forget` go to `PositionDialog`. Who has refused it
 * may come back from the phone's settings with another answer.
 */
export function usePosition(mayStart: boolean, { onTaken, asks = true }: PositionOptions = {}) {
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isLooking, setIsLooking] = useState(mayStart);
  const [isRefused, setIsRefused] = useState(false);
  const hasStarted = useRef(false);

  const take = async (ask: boolean) => {
    setIsLooking(true);
    const taken = await takePosition({ ask });
    setIsLooking(false);
    setIsRefused(taken === 'refused');
    if (ask) setOutcome(taken);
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
    // Still refused, it would forget the place that the user has picked instead.
    if (isRefused && !store.getState().location.manualLocationSet) void take(false);
  });
  useEffect(() => {
    if (appStatus === 'active') lookAgain();
  }, [appStatus]);

  return { outcome, isRefused, isLooking, forget: () => setOutcome(undefined) };
}
