import { type ReactNode, useContext } from 'react';
import { Animated, Easing, type EasingFunction, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SIZES } from '@/theme/theme';
import { Exit } from './Leaving';
import { type Away, useMotion } from './useMotion';

export type Entry = Away & { easing?: EasingFunction };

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
  const { easing = Easing.inOut(Easing.ease) } = (isLeaving && to) || from;
  const onEnd = isLeaving ? onLeft : onFinished;
  const { style: moving, ...props } = useMotion({ from, to, isLeaving, delay, duration, easing, onEnd });

  return (
    <Animated.View
      {...props}
      aria-hidden={!!exit}
      style={[style, exit && styles.leaving, exit === 'replaced' && styles.replaced, moving]}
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
