import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { TextComponent } from '../TextComponent';

const SEGMENTS = [0, 1, 2, 3, 4, 5];
const STEP = 500;
const COUNT = 2000;
const isNarrow = SIZES.width < 350;

/** How much of each segment is filled, from 0 to 1. */
const fillsOf = (progress: number) =>
  SEGMENTS.map((segment) => Math.min(1, Math.max(0, (progress / 100) * SEGMENTS.length - segment)));

/** How far the sign-up has come, in percent. The segments fill one after the other while the number counts up. */
export function OnboardProgressBar({ progress }: { progress?: number }) {
  const [fills] = useState(() => SEGMENTS.map(() => new Animated.Value(0)));
  const [counter] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);
  const isKnown = typeof progress === 'number' && !Number.isNaN(progress);

  useEffect(() => {
    if (!isKnown) return;
    for (const fill of fills) fill.setValue(0);
    const filling = Animated.sequence(
      fillsOf(progress).map((toValue, segment) =>
        Animated.timing(fills[segment]!, { toValue, duration: STEP, isInteraction: false, useNativeDriver: false }),
      ),
    );
    const listener = counter.addListener(({ value }) => setShown(Math.floor(value)));
    const counting = Animated.timing(counter, {
      toValue: progress,
      duration: COUNT,
      easing: Easing.linear,
      // Lists wait for interactions before they draw the rest of their rows.
      isInteraction: false,
      useNativeDriver: false,
    });
    filling.start();
    counting.start();
    return () => {
      counter.removeListener(listener);
      filling.stop();
      counting.stop();
    };
  }, [isKnown, progress, fills, counter]);

  if (!isKnown) return null;
  return (
    <View role="progressbar" aria-label="Sign-up" aria-valuenow={progress} style={styles.row}>
      <View style={styles.bar}>
        {fills.map((fill, segment) => (
          <View key={segment} style={styles.segment}>
            <Animated.View
              style={[styles.fill, { width: fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) }]}
            />
          </View>
        ))}
      </View>
      {isNarrow ? (
        <View style={styles.column}>
          <TextComponent variant="DMSansSemiBold12">{shown}%</TextComponent>
          <TextComponent variant="DMSansMedium12">Completed</TextComponent>
        </View>
      ) : (
        <TextComponent variant="DMSansSemiBold12" numberOfLines={1} style={styles.label}>
          {shown}% Completed
        </TextComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the back control beside it, which some steps lack.
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, minHeight: 40, marginLeft: 'auto' },
  bar: { flexDirection: 'row', flexShrink: 1, gap: 3 },
  segment: { flexShrink: 1, width: 22, height: 6, borderRadius: 3, backgroundColor: '#DDF5EA', overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 3, backgroundColor: ink.good },
  // As wide as the longest number, so that nothing moves while it counts.
  label: { minWidth: 98, textAlign: 'right', color: ink.text },
  column: { alignItems: 'center' },
});
