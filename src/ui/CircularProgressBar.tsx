import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

export interface CircularProgressBarProps {
  /** In per cent, 0 for a missing amount. Above 100 the ring is full, and the number stays. */
  fillValue: number;
  /** As the server sends it: the ring puts "₹" before it. */
  existingCoverage?: string;
  tintColorCode: string;
}

const SIZE = 200;
const STROKE = 20;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

/** The pill is beside the quarter of the ring in which the arc ends. */
const quarters = [
  { upTo: 25, isAbove: true, left: 0, pointer: { left: '70%', turn: 0 } },
  { upTo: 50, isAbove: true, left: 190, pointer: { left: '55%', turn: 20 } },
  { upTo: 75, isAbove: false, left: 190, pointer: { left: '20%', turn: 180 } },
  { upTo: 100, isAbove: false, left: 0, pointer: { left: '70%', turn: 200 } },
] as const;

/** How much of a cover is held, as a ring that fills clockwise from its left end. */
export function CircularProgressBar({ fillValue, existingCoverage = '', tintColorCode }: CircularProgressBarProps) {
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(fill, {
      toValue: fillValue,
      duration: 500,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
      isInteraction: false,
    });
    filling.start();
    return () => filling.stop();
  }, [fill, fillValue]);

  // An empty arc is moved away by a little more than its length, because its round end would show otherwise.
  const dashOffset = fill.interpolate({
    inputRange: [0, 1, 100],
    outputRange: [LENGTH + STROKE, 0.99 * LENGTH, 0],
    extrapolate: 'clamp',
  });
  const quarter = fillValue > 0 ? quarters.find(({ upTo }) => fillValue <= upTo) : undefined;

  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`} style={styles.fromTheLeft}>
        <Circle {...ring} stroke="#F6F7FA" />
        <AnimatedCircle
          {...ring}
          stroke={tintColorCode}
          strokeLinecap="round"
          strokeDasharray={[LENGTH, 2 * LENGTH]}
          strokeDashoffset={dashOffset}
        />
      </Svg>
      <View style={styles.middle}>
        <TextComponent variant="PoppinBold39" style={styles.text}>
          {fillValue}%
        </TextComponent>
        <TextComponent variant="DMSansMedium12" style={styles.text}>
          covered
        </TextComponent>
      </View>
      {quarter && (
        <View style={[styles.pill, quarter.isAbove ? styles.above : styles.below, { left: quarter.left - 20 }]}>
          <TextComponent variant="DMSansSemiBold10" numberOfLines={1} style={{ color: ink.onDark }}>
            ₹ {existingCoverage}
          </TextComponent>
          <Svg
            width={10}
            height={8}
            style={[
              styles.pointer,
              quarter.isAbove ? { bottom: -7 } : { top: -7 },
              { left: quarter.pointer.left, transform: [{ rotate: `${quarter.pointer.turn}deg` }] },
            ]}
          >
            <Path d="M0 0H10L5 8Z" fill={ink.brand} />
          </Svg>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  fromTheLeft: { transform: [{ rotate: '180deg' }] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { color: ink.text },
  pill: {
    position: 'absolute',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 55,
    backgroundColor: ink.brand,
  },
  above: { top: -5 },
  below: { bottom: -5 },
  pointer: { position: 'absolute' },
});
