import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { store } from '@/store';
import { type PositionOutcome, takePosition } from '@/store/actions';
import { fetchNearbyMaps } from '@/store/slices/maps';
import { useAppStatus } from '@/ui/useAppStatus';

/**
 * Takes the position once `mayAsk` says so, and loads the medical help around it for the screen that shows it. Who has
 * refused it may come back from the phone's settings with another answer.
 */
export function usePosition(mayAsk: boolean) {
  const [outcome, setOutcome] = useState<PositionOutcome>();
  const [isRefused, setIsRefused] = useState(false);
  const hasAsked = useRef(false);

  const take = async (ask: boolean) => {
    const taken = await takePosition({ ask });
    setIsRefused(taken === 'refused');
    if (ask) setOutcome(taken);
    if (taken !== 'taken') return;
    const { latitude, longitude } = store.getState().location;
    for (const kind of ['hospital', 'ambulance']) void store.dispatch(fetchNearbyMaps(latitude, longitude, kind));
  };

  const start = useEffectEvent(() => void take(true));
  useEffect(() => {
    if (!mayAsk || hasAsked.current) return;
    hasAsked.current = true;
    start();
  }, [mayAsk]);

  const appStatus = useAppStatus();
  const lookAgain = useEffectEvent(() => {
    if (isRefused) void take(false);
  });
  useEffect(() => {
    if (appStatus === 'active') lookAgain();
  }, [appStatus]);

  return { outcome, isRefused, forget: () => setOutcome(undefined) };
}
