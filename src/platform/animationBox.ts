import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** An animation in the Lottie JSON format. */
export interface AnimationData {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: unknown[];
  assets?: unknown[];
}

const heights = ['height', 'flex', 'bottom', 'inset', 'aspectRatio'] as const;

/** Gives an animation the height that fits its width, unless the style settles it. */
export function animationBox({ w, h }: AnimationData, style: StyleProp<ViewStyle>) {
  const given = StyleSheet.flatten(style) ?? {};
  return heights.some((name) => given[name] !== undefined) ? given : { ...given, aspectRatio: w / h };
}
