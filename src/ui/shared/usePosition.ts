import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { store } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { useAppStatus } from '../useAppStatus';

interface PositionOptions {
  onTaken?: () => void;
  /** False: doesn't ask for the permission, and shows no dialog. */
  asks?: boolean;
}

/**
 * Takes the phone's position once `mayStart` is true; `outcome` and `forget` go to `PositionDialog`. After a refusal it
 * tries again when the user comes back from the phone's settings.
 */
export function usePosition(mayStart: boolean, { onTaken, asks = true }: PositionOptions = {}) {
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isLooking, setIsLooking] = useState(mayStart);
  const [last, setLast] = useState<PositionOutcome>();
  const hasStarted = useRef(false);

  const take = async (ask: boolean) => {
    setIsLooking(true);
    const taken = await takePosition({ ask });
    setIsLooking(false);
    setLast(taken);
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
    const { manualLocationSet, isOld } = store.getState().location;
    // A place that the user has picked instead stays.
    if (last === 'refused' ? !manualLocationSet : last === 'notFound' && isOld) void take(false);
  });
  useEffect(() => {
    if (appStatus === 'active') lookAgain();
  }, [appStatus]);

  return { outcome, isRefused: last === 'refused', isLooking, forget: () => setOutcome(undefined) };
}
