import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { store } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { useAppStatus } from '../useAppStatus';

/**
 * Takes the phone's position once `mayAsk` says so; `outcome` and `forget` go to `PositionDialog`. Who has refused it may
 * come back from the phone's settings with another answer.
 */
export function usePosition(mayAsk: boolean, onTaken?: () => void) {
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isRefused, setIsRefused] = useState(false);
  const hasAsked = useRef(false);

  const take = async (ask: boolean) => {
    const taken = await takePosition({ ask });
    setIsRefused(taken === 'refused');
    if (ask) setOutcome(taken);
    if (taken === 'taken') onTaken?.();
  };

  const start = useEffectEvent(() => void take(true));
  useEffect(() => {
    if (!mayAsk || hasAsked.current) return;
    hasAsked.current = true;
    start();
  }, [mayAsk]);

  const appStatus = useAppStatus();
  const lookAgain = useEffectEvent(() => {
    // Still refused, it would forget the place that the user has picked instead.
    if (isRefused && !store.getState().location.manualLocationSet) void take(false);
  });
  useEffect(() => {
    if (appStatus === 'active') lookAgain();
  }, [appStatus]);

  return { outcome, isRefused, forget: () => setOutcome(undefined) };
}
