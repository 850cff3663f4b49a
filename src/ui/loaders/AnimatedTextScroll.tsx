/*
 * Moves a column of three text lines up through a 60-point window, once. A single animated offset,
 * running from 0 to 40, drives the column's shift as well as the opacity, scale and extra shift of
 * the lines, so nothing is redrawn while it runs. The effect starts the steps after the first
 * drawing and reports their end through the callback.
 */
import { useEffect, useId, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';

const STEP = 20;
/**
 * In milliseconds, and used twice per step, as the wait and as the movement. The whole run takes 3
 * × (500 + 500) = 3000 ms.
 */
const PAUSE = 500;

const lines = {
  usual: ['Analysing your financial needs', 'Accessing risk factors', 'Calculating your ideal coverage'],
  onboarding: ['Analysing your emails', 'Looking for all existing policies', 'Organising everything for you'],
};

export type AnimatedTextScrollProps = {
  /**
   * Called when the last line is shown, or when the ticker is removed before. A new function starts the ticker again.
   */
  onAnimationEnd?: () => void;
  fromOb?: boolean;
};

/** Three lines that step upwards once, and show what is being done. */
export function AnimatedTextScroll({ onAnimationEnd, fromOb = false }: AnimatedTextScrollProps) {
  const [offset] = useState(() => new Animated.Value(0));
  // Unique, because a browser uses the first gradient of that name on the page, which may be hidden.
  const gradient = useId();

  useEffect(() => {
    // On the first run the step to 0 moves nothing and just holds the first line in focus for a
    // second. On a restart it brings the column back from wherever it stood.
    const steps = Animated.sequence(
      [0, STEP, 2 * STEP].map((toValue) =>
        Animated.timing(offset, {
          toValue,
          delay: PAUSE,
          duration: PAUSE,
          easing: Easing.inOut(Easing.ease),
          useNativeDriver: true,
          isInteraction: false,
        }),
      ),
    );
    // This also runs when the cleanup stops the sequence early, since the `finished` flag is not
    // looked at. Pass a function that stays the same between drawings: a new one ends the run,
    // which calls the old function, and starts over.
    steps.start(() => onAnimationEnd?.());
    return () => steps.stop();
  }, [offset, onAnimationEnd]);

  const up = offset.interpolate({ inputRange: [0, 2 * STEP], outputRange: [0, -2 * STEP], extrapolate: 'clamp' });
  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: up }] }}>
        {lines[fromOb ? 'onboarding' : 'usual'].map((line, at) => {
          const around = (outputRange: number[]) =>
            offset.interpolate({
              inputRange: [at - 1, at, at + 1].map((i) => i * STEP),
              outputRange,
              extrapolate: 'clamp',
            });
          const transform = [{ translateY: around([10, 5, -20]) }, { scale: around([1, 1.2, 1]) }];
          return (
            <Animated.View
              key={line}
              accessible
              role="img"
              aria-label={line}
              style={[styles.row, { opacity: around([0.5, 1, 0.5]), transform }]}
            >
              <Svg width={300} height={20}>
                <Defs>
                  <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
                    <Stop offset="0.25" stopColor={ink.text} stopOpacity={0.25} />
                    <Stop offset="1" stopColor={ink.text} />
                  </LinearGradient>
                </Defs>
                <Text
                  x={150}
                  y={15}
                  textAnchor="middle"
                  fontFamily={FONTS.dmSansRegular}
                  fontSize={14}
                  fontWeight="500"
                  fill={`url(#${gradient})`}
                >
                  {line}
                </Text>
              </Svg>
            </Animated.View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width: 300, height: 60, overflow: 'hidden' },
  row: { height: 25, alignItems: 'center' },
});
