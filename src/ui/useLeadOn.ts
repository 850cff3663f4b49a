import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useScreenFocus } from './useScreenFocus';

/**
 * For a screen that goes on, or leaves, by itself: `lead` runs once `due` is there, or when the user comes back to it. A
 * `due` with another value counts anew.
 */
export function useLeadOn(due: unknown, lead: () => void) {
  const navigation = useContext(NavigationContext);
  const isFocused = useScreenFocus();
  const start = useEffectEvent(() => {
    // What the user has opened this moment may have the focus and not be drawn yet.
    if (navigation?.isFocused() ?? true) lead();
  });
  useEffect(() => {
    if (due && isFocused) start();
  }, [due, isFocused]);
}
