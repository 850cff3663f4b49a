import { useState } from 'react';
import { Animated, Easing, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { usePress } from '../touches';

interface ShrinkingButtonProps extends Omit<PressableProps, 'style' | 'onPress' | 'onPressIn' | 'onPressOut'> {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  loading?: boolean;
  /** How much of its size is left while it is held. */
  heldScale?: number;
  /** False for an area that holds buttons of its own, one of which does the same. */
  accessible?: boolean;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A button that shrinks a little while it is held. */
export function ShrinkingButton({
  style,
  onPress,
  loading,
  disabled,
  heldScale = 0.95,
  accessible = true,
  ...props
}: ShrinkingButtonProps) {
  const isResting = Boolean(disabled || loading);
  const press = usePress(onPress, isResting);
  const [scale] = useState(() => new Animated.Value(1));
  const scaleTo = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 150, easing: Easing.ease, useNativeDriver: true }).start();
  return (
    <AnimatedPressable
      role={accessible ? 'button' : 'none'}
      accessible={accessible}
      tabIndex={accessible ? 0 : -1}
      aria-busy={loading}
      hitSlop={5}
      {...props}
      disabled={isResting}
      onPress={press}
      onPressIn={() => scaleTo(heldScale)}
      onPressOut={() => scaleTo(1)}
      style={[style, { transform: [{ scale }] }]}
    />
  );
}
