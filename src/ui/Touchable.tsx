import { type Ref, useLayoutEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { type BrowserState, keepFocus, keepPlace, phoneState } from '@/platform/reader';
import { pressKeys } from './pressKeys';

export type TouchableProps = Omit<PressableProps, 'style' | 'onPress' | 'onPressIn' | 'onPressOut'> &
  BrowserState & {
    ref?: Ref<ViewInstance>;
    style?: StyleProp<ViewStyle>;
    onPress?: () => void;
    /** Busy with the last press, and takes no other. */
    loading?: boolean;
    /** How much of it is left to see while it is held. */
    activeOpacity?: number;
  };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A button that fades while it is held. React Native's own keeps its role from screen readers. */
export function Touchable({
  role = 'button',
  style,
  onPress,
  loading,
  disabled,
  activeOpacity = 0.7,
  ...props
}: TouchableProps) {
  const isResting = Boolean(disabled || loading);
  useLayoutEffect(() => (isResting ? keepFocus() : undefined), [isResting]);
  const [fade] = useState(() => new Animated.Value(1));
  const fadeTo = (toValue: number, duration: number) =>
    Animated.timing(fade, { toValue, duration, useNativeDriver: true }).start();
  const opacity = Animated.multiply(fade, StyleSheet.flatten(style)?.opacity ?? 1);

  return (
    <AnimatedPressable
      {...pressKeys(role)}
      role={role}
      aria-busy={loading}
      {...phoneState(props)}
      {...props}
      disabled={isResting}
      onPress={(event) => {
        keepPlace(event?.currentTarget);
        onPress?.();
      }}
      onPressIn={() => fadeTo(activeOpacity, 100)}
      onPressOut={() => fadeTo(1, 200)}
      style={[style, { opacity }]}
    />
  );
}
