import { type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type EasingFunction, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SIZES } from '@/theme/theme';
import { Exit } from './Leaving';

/** How far a view is from its place, before it arrives or after it has left. */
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
export const slideOut: Entry = { translateX: -SIZES.width };

type EnteringProps = {
  from: Entry;
  /** Where it goes when a `Leaving` around it keeps it for its last moments; without it, it stands still. */
  to?: Entry;
  /** In milliseconds, as is `duration`. */
  delay?: number;
  duration?: number;
  /** When the view has arrived, unless it was removed on the way. */
  onFinished?: () => void;
  /** When it has left. */
  onLeft?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Brings its content to its place once, when it is drawn first, and out of it at the end. */
export function Entering({ from, to, delay = 0, duration = 300, onFinished, onLeft, style, children }: EnteringProps) {
  const exit = useContext(Exit);
  const isLeaving = !!exit && !!to;
  // 0 is before it, 1 in its place, 2 after it.
  const [progress] = useState(() => new Animated.Value(0));

  const move = useEffectEvent(() => {
    const { easing = Easing.inOut(Easing.ease) } = (isLeaving && to) || from;
    return Animated.timing(progress, { toValue: isLeaving ? 2 : 1, delay, duration, easing, useNativeDriver: true });
  });
  const tell = useEffectEvent(() => (isLeaving ? onLeft : onFinished)?.());
  useEffect(() => {
    const way = move();
    way.start(({ finished }) => finished && tell());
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

  return (
    <Animated.View
      aria-hidden={!!exit}
      style={[
        style,
        exit && styles.leaving,
        exit === 'replaced' && styles.replaced,
        { transform },
        opacity && { opacity },
      ]}
    >
      {/* Only the outermost one makes room. */}
      <Exit value={exit && 'alone'}>{children}</Exit>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  replaced: { position: 'absolute', top: 0, left: 0, right: 0 },
});
