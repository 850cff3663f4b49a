import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around the caller has the focus; outside every screen, always. */
export function useScreenFocus() {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    (listener) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
    () => true,
  );
}
