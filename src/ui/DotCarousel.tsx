import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SIZES } from '@/theme/theme';
import { useSeen } from './useSeen';

const PAUSE = 5000;

export interface DotCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /** From the start of one slide to that of the next. */
  slideWidth: number;
  /** Left free before the first slide and after the last. */
  inset?: number;
  /** Turns every five seconds, and from the last slide to the first. */
  autoPlay?: boolean;
  /** Over the usual look: a bar of 28 x 8 for the slide on show, faded dots for the others. */
  activeDotStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
}

/** Slides from edge to edge of the window that snap at their start, and a dot for each. A single one stays put. */
export function DotCarousel<Item>({
  data,
  renderItem,
  slideWidth,
  inset = 0,
  autoPlay,
  activeDotStyle,
  dotStyle,
}: DotCarouselProps<Item>) {
  const strip = useRef<ScrollViewInstance>(null);
  const [snapped, setSnapped] = useState(0);
  const last = data.length - 1;
  const active = Math.min(snapped, last);
  const isTurning = useSeen() && autoPlay && last > 0;

  useEffect(() => {
    if (!isTurning) return;
    const next = active === last ? 0 : active + 1;
    const timer = setTimeout(() => strip.current?.scrollTo({ x: next * slideWidth, animated: true }), PAUSE);
    return () => clearTimeout(timer);
  }, [isTurning, active, last, slideWidth]);

  if (last < 0) return null;
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={strip}
        horizontal
        keyboardShouldPersistTaps="handled"
        // The browser snaps to each child by this one, a phone by the interval.
        pagingEnabled
        snapToInterval={slideWidth}
        decelerationRate="fast"
        scrollEnabled={last > 0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setSnapped(Math.max(0, Math.round(nativeEvent.contentOffset.x / slideWidth)))}
      >
        {data.map((item, index) => (
          // The last one is as wide as the window, so that it can come to the start too.
          <View
            key={index}
            style={[styles.slide, { width: index === last ? SIZES.width : slideWidth, paddingLeft: inset }]}
          >
            {renderItem(item)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {data.map((_, index) => (
          <View key={index} style={index === active ? [styles.active, activeDotStyle] : [styles.dot, dotStyle]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { alignSelf: 'stretch', gap: 12 },
  // The strip would cut the shadows off below.
  slide: { flexDirection: 'row', paddingBottom: 12, pointerEvents: 'box-none' },
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  active: { width: 28, height: 8, borderRadius: 4, backgroundColor: 'rgba(7, 12, 26, 1)' },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(7, 12, 26, 0.3)',
    transform: [{ scale: 0.8 }],
  },
});
