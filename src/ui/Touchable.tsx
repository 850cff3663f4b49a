import type { Ref } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { type BrowserState, phoneState } from '@/platform/reader';
import { pressKeys } from './pressKeys';
import { usePress } from './touches';
import { usePressFade } from './usePressFade';

export type TouchableProps = Omit<PressableProps, 'style' | 'onPress' | 'onPressIn' | 'onPressOut'> &
  BrowserState & {
    ref?: Ref<ViewInstance>;
    style?: StyleProp<ViewStyle>;
    onPress?: () => void;
    /** Busy with the last press, and takes no other. */
    loading?: boolean;
    /** The opacity while the button is held. */
    activeOpacity?: number;
  };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A button that fades while it is held. React Native's own doesn't pass its role to screen readers. */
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
  const press = usePress(onPress, isResting);
  const { style: fading, ...fade } = usePressFade(Number(StyleSheet.flatten(style)?.opacity ?? 1), activeOpacity);

  return (
    <AnimatedPressable
      {...pressKeys(role)}
      role={role}
      aria-busy={loading}
      {...phoneState(props)}
      {...props}
      disabled={isResting}
      onPress={press}
      {...fade}
      style={[style, fading]}
    />
  );
}
