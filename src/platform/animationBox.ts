import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { AnimationData } from './Animation';

const heights = ['height', 'flex', 'bottom', 'inset', 'aspectRatio'] as const;

/** Gives an animation the height that fits its width, unless the style settles it. */
export function animationBox({ w, h }: AnimationData, style: StyleProp<ViewStyle>) {
  const given = StyleSheet.flatten(style) ?? {};
  return heights.some((name) => given[name] !== undefined) ? given : { ...given, aspectRatio: w / h };
}
