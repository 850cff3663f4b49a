import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { now } from '@/common/clock';
import { navigationRef } from '@/navigation/navigation';
import { appState } from '@/platform/appState';

/** In milliseconds, between two tries. After a failed load the data is still old, and would be loaded again at once. */
const PAUSE = 60_000;

/**
 * Renews old data when the screen around the caller opens, and when the user returns to the screen or to the app. A
 * caller outside all screens does so whenever any screen opens.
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
