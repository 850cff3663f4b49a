import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useScreenFocus } from './useScreenFocus';

/**
 * For a screen that opens the next one, or closes, by itself. `lead` runs as soon as `due` is truthy, and each time the
 * user comes back to the screen while it is. Another truthy value runs `lead` again.
 */
export function useLeadOn(due: unknown, lead: () => void) {
  const navigation = useContext(NavigationContext);
  const isFocused = useScreenFocus();
  const start = useEffectEvent(() => {
    // A screen that the user has just opened may have the focus before it is drawn.
    if (navigation?.isFocused() ?? true) lead();
  });
  useEffect(() => {
    if (due && isFocused) start();
  }, [due, isFocused]);
}
