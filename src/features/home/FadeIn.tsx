import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

type FadeInProps = {
  children?: ReactNode;
  /** How far above its place it starts; below it when negative. */
  from?: number;
  style?: StyleProp<ViewStyle>;
};

/** Comes up when it is first drawn. */
export function FadeIn({ children, from = 0, style }: FadeInProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-from, 0] });
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
