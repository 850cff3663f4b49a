import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { readFromTop } from '@/platform/readFromTop';
import { holdTouches } from '@/ui/touches';

const WAY = 48;

/** Lets each step come in from the side on which it lies. */
export function Turn({ step, style, children }: { step: number; style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const [progress] = useState(() => new Animated.Value(1));
  const [from, setFrom] = useState(0);
  const last = useRef(step);

  // Before it is painted: the new step would show in its place for a moment.
  useLayoutEffect(() => {
    if (last.current === step) return;
    setFrom(step > last.current ? WAY : -WAY);
    last.current = step;
    readFromTop();
    holdTouches();
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: 280,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [step, progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateX }] }]}>{children}</Animated.View>;
}
