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
  /**
   * Where the view moves when a `Leaving` around it removes it. Without this, the view stands still until it is gone.
   */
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

/** Moves its content into place when it is first drawn, and away when a `Leaving` around it removes it. */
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
      {/* Only the outermost `Entering` gives up its place to new content. */}
      <Exit value={exit && 'alone'}>{children}</Exit>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  replaced: { position: 'absolute', top: 0, left: 0, right: 0 },
});
