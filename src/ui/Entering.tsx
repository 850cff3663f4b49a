import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, type StyleProp, type ViewStyle } from 'react-native';
import { SIZES } from '@/theme/theme';

/** Where a view starts on the way to its place. */
export type Entry = {
  opacity?: number;
  scale?: number;
  translateX?: number;
  translateY?: number;
  easing?: EasingFunction;
};

export const fadeIn: Entry = { opacity: 0 };
export const zoomIn: Entry = { scale: 0 };
export const slideIn: Entry = { translateX: SIZES.width };

type EnteringProps = {
  from: Entry;
  /** In milliseconds, as is `duration`. */
  delay?: number;
  duration?: number;
  /** When the view has arrived, unless it was removed on the way. */
  onFinished?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Brings its content to its place once, when it is drawn first. */
export function Entering({ from, delay = 0, duration = 300, onFinished, style, children }: EnteringProps) {
  const { opacity, easing = Easing.inOut(Easing.ease), ...offsets } = from;
  const [progress] = useState(() => new Animated.Value(0));
  const [arrive] = useState(() => ({ onFinished }));

  useEffect(() => {
    const entry = Animated.timing(progress, { toValue: 1, delay, duration, easing, useNativeDriver: true });
    entry.start(({ finished }) => finished && arrive.onFinished?.());
    return () => entry.stop();
  }, [progress, arrive, delay, duration, easing]);

  const to = (start: number, end: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const { translateX, translateY, scale } = offsets;
  const transform = [
    translateX !== undefined && { translateX: to(translateX, 0) },
    translateY !== undefined && { translateY: to(translateY, 0) },
    scale !== undefined && { scale: to(scale, 1) },
  ].filter((step) => step !== false);

  return (
    <Animated.View style={[style, { transform }, opacity !== undefined && { opacity: to(opacity, 1) }]}>
      {children}
    </Animated.View>
  );
}
