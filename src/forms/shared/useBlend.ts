import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';

const easing = Easing.bezier(0.4, 0, 0.2, 1);

/** A text whose colour or size blends. */
export const BlendingText = Animated.createAnimatedComponent(TextComponent);

/** Blends from the first colour or size to the second while the condition holds, and back. */
export function useBlend(isSo: boolean) {
  const [part] = useState(() => new Animated.Value(isSo ? 1 : 0));
  useEffect(() => {
    const change = Animated.timing(part, { toValue: isSo ? 1 : 0, duration: 500, easing, useNativeDriver: false });
    change.start();
    return () => change.stop();
  }, [part, isSo]);
  return <Value extends string | number>(first: Value, second: Value) =>
    part.interpolate({ inputRange: [0, 1], outputRange: [first, second] });
}
