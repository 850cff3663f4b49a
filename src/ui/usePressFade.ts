import { useState } from 'react';
import { Animated } from 'react-native';

/** Fades a view from its usual opacity to `activeOpacity` while it is held. Returns props for an animated view. */
export function usePressFade(usual: number, activeOpacity: number) {
  const [fade] = useState(() => new Animated.Value(1));
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(fade, { toValue, duration, useNativeDriver: true }).start();
  return {
    onPressIn: () => fadeTo(activeOpacity, 100),
    onPressOut: () => fadeTo(1, 200),
    style: { opacity: Animated.multiply(fade, usual) },
  };
}
