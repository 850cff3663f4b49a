import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '../Touchable';
import type { StoryPlayer } from './useStoryPlayer';

const STORY_TIME = 10_000;

export interface StoryBarsProps {
  player: StoryPlayer;
  /**
   * Over the picture instead of below it: the bars are stronger, and later stories can be tapped too, not only
   * earlier ones.
   */
  isOnPicture?: boolean;
}

/**
 * One bar for each story, in the width that it is given. The bars keep the time: without them the player stands still
 * until a tap, so don't draw them for a story that has no picture.
 */
export function StoryBars({ player, isOnPicture = false }: StoryBarsProps) {
  const { count, current, isRunning, move } = player;
  const [width, setWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  const goOn = useEffectEvent(() => move());

  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(goOn, STORY_TIME);
    return () => clearTimeout(timer);
  }, [current, isRunning]);

  const track = [styles.track, isOnPicture && styles.strongTrack];
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Touchable
          key={index}
          aria-label={`Story ${index + 1} of ${count}`}
          disabled={isOnPicture ? index === current : index >= current}
          onPress={() => move(index)}
          onLayout={index === 0 ? measure : undefined}
          hitSlop={12}
          style={[track, isOnPicture && index <= current && styles.high]}
        >
          {index < current && <View style={styles.fill} />}
          {index === current && isRunning && width > 0 && <Filling key={current} width={width} />}
        </Touchable>
      ))}
    </View>
  );
}

/** Fills its bar in the time of one story. */
function Filling({ width }: { width: number }) {
  const [left] = useState(() => new Animated.Value(-width));
  useEffect(() => {
    const filling = Animated.timing(left, {
      toValue: 0,
      duration: STORY_TIME,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    filling.start();
    return () => filling.stop();
  }, [left]);
  return <Animated.View style={[styles.fill, { transform: [{ translateX: left }] }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flex: 1, height: 4, borderRadius: 20, overflow: 'hidden', backgroundColor: 'rgb(230,236,246)' },
  strongTrack: { backgroundColor: '#A6BCFF' },
  high: { height: 6 },
  fill: { width: '100%', height: '100%', borderRadius: 20, backgroundColor: 'rgba(17, 79, 166, 1)' },
});
