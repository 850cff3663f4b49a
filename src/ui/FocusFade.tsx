import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useScreenFocus } from './useScreenFocus';

const DURATION = 2000;

/** Fades its content in each time the screen comes to the front. */
export function FocusFade({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const isFocused = useScreenFocus();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isFocused) return;
    const fade = Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: true });
    fade.start();
    return () => {
      fade.stop();
      opacity.setValue(0);
    };
  }, [opacity, isFocused]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
