import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { now } from '@/common/clock';
import { navigationRef } from '@/navigation/navigation';
import { appState } from '@/platform/appState';

/** In milliseconds, between two tries: a load that fails leaves the data as old as it was. */
const PAUSE = 60_000;

/**
 * Data ages also when nothing else changes: old data is renewed when the screen around the caller opens, and when the
 * user comes back to it or to the app. Outside every screen, any that opens counts.
 */
export function useRenewal(isOld: () => boolean, renew: () => unknown) {
  const navigation = useContext(NavigationContext);
  const tried = useRef(0);
  const look = useEffectEvent(() => {
    const isSeen = appState.current() === 'active' && (navigation?.isFocused() ?? true);
    if (!isSeen || Math.abs(now() - tried.current) < PAUSE || !isOld()) return;
    tried.current = now();
    renew();
  });
  useEffect(() => {
    look();
    const stops = [appState.onChange(() => look()), navigationRef.addListener('state', () => look())];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}
