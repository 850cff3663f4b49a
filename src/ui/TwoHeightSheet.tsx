import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackPress } from '@/navigation/back';
import { stretch } from '@/platform/frame';
import { ink } from '@/theme/ink';
import { SheetLayer } from './SheetLayer';
import { Touchable } from './Touchable';
import { useScreenFocus } from './useScreenFocus';

export interface TwoHeightSheetProps {
  /**
   * In points. The sheet opens at the second height. Dragged down, it goes to the first if that is lower, or closes.
   */
  heights: readonly [number, number];
  /**
   * Closes the sheet, and may be called twice. Without it the sheet is part of the page: it starts at the first height,
   * and can't be closed.
   */
  onClose?: () => void;
  /** Called with whether the sheet is at the second height. The page should then darken behind it, and not scroll. */
  onMove?: (isHigh: boolean) => void;
  /** The colour that covers the screen behind. */
  color?: string;
  children: ReactNode;
}

/** In points: a finger may move this far during a tap. */
const SLACK = 4;
/** A sheet that is thrown moves on for so many milliseconds, and then takes the nearest height. */
const GLIDE = 300;
/** In milliseconds: a finger that rests for so long before it lets go doesn't throw the sheet. */
const PAUSE = 50;
/** In milliseconds: the browser's click on the handle comes at most this long after the touch. */
const CLICK = 400;

/**
 * A sheet that is dragged by its handle between two heights. The caller mounts it to open it. A long body needs a
 * scroll view of its own, which ends at the sheet's edge at either height.
 */
export function TwoHeightSheet({ heights: [first, second], onClose, onMove, color, children }: TwoHeightSheetProps) {
  const isPart = !onClose;
  const [isHigh, setIsHigh] = useState(!isPart);
  const rest = isHigh ? second : first;
  const [height] = useState(() => new Animated.Value(rest));
  /** The present height, also during a drag. */
  const now = useRef(rest);
  const isTouched = useRef(false);

  const glideTo = (toValue: number, onEnd?: () => void) =>
    Animated.timing(height, { toValue, duration: 200, easing: Easing.out(Easing.cubic), useNativeDriver: false }).start(
      ({ finished }) => finished && onEnd?.(),
    );

  const settle = (next: number) => {
    if (next === 0) return glideTo(0, onClose);
    glideTo(next);
    const isNowHigh = next === second;
    if (isNowHigh === isHigh) return;
    setIsHigh(isNowHigh);
    onMove?.(isNowHigh);
  };

  const letGo = (speed: number) => {
    const goal = now.current - speed * GLIDE;
    const places = [second, ...(first < second ? [first] : []), ...(isPart ? [] : [0])];
    settle(places.reduce((best, place) => (Math.abs(place - goal) < Math.abs(best - goal) ? place : best)));
  };

  const canTap = first < second;
  const tap = () => {
    if (canTap) settle(isHigh ? first : second);
  };

  // The same responder for the sheet's whole life, because a new one would lose a running drag.
  const current = useRef({ first, second, isPart, letGo, tap });
  useLayoutEffect(() => {
    current.current = { first, second, isPart, letGo, tap };
  });
  const [{ panHandlers }] = useState(() => {
    let start = 0;
    let movedAt = 0;
    let touch: ReturnType<typeof setTimeout> | undefined;
    const end = (speed: number) => {
      touch = setTimeout(() => {
        isTouched.current = false;
      }, CLICK);
      current.current.letGo(speed);
    };
    return PanResponder.create({
      // From the first touch: a fast mouse has left the handle before it moves.
      onStartShouldSetPanResponderCapture: () => true,
      onPanResponderGrant() {
        clearTimeout(touch);
        isTouched.current = true;
        height.stopAnimation();
        start = now.current;
      },
      onPanResponderMove({ nativeEvent }, { dy }) {
        movedAt = nativeEvent.timestamp;
        const { first, second, isPart } = current.current;
        height.setValue(Math.min(second, Math.max(isPart ? first : 0, start - dy / stretch())));
      },
      onPanResponderRelease({ nativeEvent }, { dy, vy }) {
        end(nativeEvent.timestamp - movedAt > PAUSE ? 0 : vy / stretch());
        if (Math.abs(dy) <= SLACK) current.current.tap();
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => end(0),
    });
  });

  useEffect(() => {
    const listener = height.addListener(({ value }) => {
      now.current = value;
    });
    return () => height.removeListener(listener);
  }, [height]);

  // The body may change, and its heights with it.
  const follow = useEffectEvent(() => {
    if (now.current !== rest) glideTo(rest);
  });
  useEffect(() => follow(), [rest]);

  // If the sheet is part of the page, it may cover the whole page with its back button.
  const isOnTop = useScreenFocus() && isPart && isHigh;
  const lower = useEffectEvent(() => settle(first));
  useEffect(() => {
    if (!isOnTop) return;
    return onBackPress(() => {
      lower();
      return true;
    });
  }, [isOnTop]);

  const handle = (
    <View {...panHandlers} style={[styles.grip, isPart && styles.partGrip]}>
      <Touchable
        aria-label="Resize the sheet"
        aria-expanded={isHigh}
        disabled={!canTap}
        // For keys and screen readers: a touch has been served already.
        onPress={() => !isTouched.current && tap()}
        style={styles.button}
      >
        <View style={isPart ? styles.partBar : styles.bar} />
      </Touchable>
    </View>
  );

  if (isPart) {
    return (
      <Animated.View style={[styles.sheet, styles.part, { height }]}>
        {handle}
        <View style={styles.body}>{children}</View>
      </Animated.View>
    );
  }
  return (
    <SheetLayer color={color} onClose={onClose} tapCloses>
      {handle}
      <Animated.View style={[styles.sheet, { height }]}>{children}</Animated.View>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  // The browser must neither scroll the page under the finger nor select its texts.
  grip: { userSelect: 'none', touchAction: 'none' } as ViewStyle,
  partGrip: { height: 40 },
  button: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 28 },
  bar: { width: 48, height: 4, borderRadius: 2, backgroundColor: ink.onDark },
  partBar: { width: 40, height: 3, borderRadius: 2, backgroundColor: '#C4CBD9' },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  part: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    // On a phone that was unfolded since the start, the page is lower than its sizes say.
    maxHeight: '97%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    boxShadow: '0px -2px 12px rgba(7, 12, 26, 0.12)',
  },
  body: { flex: 1 },
});
