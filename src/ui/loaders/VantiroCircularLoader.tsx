/*
 * Draws a still badge inside a pale track, with a coloured ring that grows over the track. One
 * progress value from 0 to 1 becomes the ring's dash offset, and the loop hook receives a function
 * that builds a single round of 3000 ms.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { markBadge } from '@/assets/app/mark';
import { ink } from '@/theme/ink';
import { SvgImage } from '../SvgImage';
import { useSeenLoop } from '../useSeen';

const RADIUS = 50;
/**
 * The circumference, about 314. The ring is one dash of this length: an offset of 314 hides it,
 * 157 shows half of it, and 0 shows it whole.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const ROUND = 3000;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const ring = { cx: 60, cy: 60, r: RADIUS, strokeWidth: 5, fill: 'none' };

/** The app's mark in a ring that fills again and again. */
export function VantiroCircularLoader() {
  const [progress] = useState(() => new Animated.Value(0));

  // Linear easing keeps the ring growing at an even speed through the round.
  useSeenLoop(() =>
    Animated.timing(progress, {
      toValue: 1,
      duration: ROUND,
      easing: Easing.linear,
      useNativeDriver: false,
      isInteraction: false,
    }),
  );

  const dashOffset = progress.interpolate({ inputRange: [0, 1], outputRange: [LENGTH, 0] });
  return (
    <View role="progressbar" aria-label="Loading" style={styles.box}>
      <Svg width={120} height={120} viewBox="0 0 120 120">
        <Circle {...ring} stroke="#EDF1FD" />
        <AnimatedCircle {...ring} stroke={ink.brand} strokeDasharray={[LENGTH]} strokeDashoffset={dashOffset} />
      </Svg>
      <SvgImage source={{ uri: markBadge }} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 120, height: 120 },
  badge: { position: 'absolute', top: 16, left: 16, width: 88, height: 88 },
});
