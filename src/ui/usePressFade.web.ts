import { useState } from 'react';

/** The browser fades the view by itself. React Native's own animations would draw it anew for each frame. */
export function usePressFade(usual: number, activeOpacity: number) {
  // Missing until the first press: other changes of the opacity come at once.
  const [isHeld, setIsHeld] = useState<boolean>();
  return {
    onPressIn: () => setIsHeld(true),
    onPressOut: () => setIsHeld(false),
    style: isHeld !== undefined && {
      opacity: isHeld ? usual * activeOpacity : usual,
      transitionProperty: 'opacity',
      transitionDuration: isHeld ? '100ms' : '200ms',
    },
  };
}
