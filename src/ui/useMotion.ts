import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction, type ViewStyle } from 'react-native';

/** How far a view is from its place, before it arrives or after it has left. */
export type Away = {
  opacity?: number;
  scale?: number;
  translateX?: number;
  translateY?: number;
};

export type MotionProps = {
  from: Away;
  to: Away | undefined;
  isLeaving: boolean;
  /** In milliseconds, as is `duration`. */
  delay: number;
  duration: number;
  easing: EasingFunction;
  /** When the view has arrived, or has left. */
  onEnd: (() => void) | undefined;
};

/**
 * Moves a view into place when it is first drawn, and away once `isLeaving` is set. Returns props for `Animated.View`.
 */
export function useMotion({ from, to, isLeaving, delay, duration, easing, onEnd }: MotionProps) {
  // 0 before the view has arrived, 1 in its place, 2 after it has left.
  const [progress] = useState(() => new Animated.Value(0));
  const move = useEffectEvent(() =>
    Animated.timing(progress, { toValue: isLeaving ? 2 : 1, delay, duration, easing, useNativeDriver: true }),
  );
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const way = move();
    way.start(({ finished }) => finished && end());
    return () => way.stop();
  }, [isLeaving]);

  const along = (name: 'opacity' | 'scale' | 'translateX' | 'translateY', rest: number) => {
    if (from[name] === undefined && to?.[name] === undefined) return undefined;
    return progress.interpolate({
      inputRange: [0, 1, 2],
      outputRange: [from[name] ?? rest, rest, to?.[name] ?? rest],
    });
  };
  const [opacity, scale] = [along('opacity', 1), along('scale', 1)];
  const [translateX, translateY] = [along('translateX', 0), along('translateY', 0)];
  const transform = [translateX && { translateX }, translateY && { translateY }, scale && { scale }].filter(
    (step) => step !== undefined,
  );
  const style: Animated.WithAnimatedValue<ViewStyle> = { transform, ...(opacity && { opacity }) };
  return { style };
}
