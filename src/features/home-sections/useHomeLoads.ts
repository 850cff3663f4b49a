import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/store';
import { isStale } from '@/store/hooks';

/** For what a section loads beside the home's own data: once that is there, and again after each reload of it. */
export function useHomeLoads(load: () => void) {
  const modelLoaded = useAppSelector(({ homeState }) => homeState.lastDashboardLoaded);
  const layoutLoaded = useAppSelector(({ homeState }) => homeState.lastLayoutLoaded);
  const run = useEffectEvent(load);

  useEffect(() => {
    // What is left from before is about to be loaded anew.
    const isComing = [modelLoaded, layoutLoaded].some((loaded) => isStale(loaded, Number.POSITIVE_INFINITY));
    if (!isComing) run();
  }, [modelLoaded, layoutLoaded]);
}
