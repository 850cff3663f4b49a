import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SIZES } from '@/theme/theme';
import { Inert } from './Inert';
import { useSeen } from './useSeen';

const FIRST_PAUSE = 1000;

export interface DotCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactNode;
  /** From the start of one slide to that of the next. */
  slideWidth: number;
  /** Left free before the first slide and after the last. */
  inset?: number;
  /** Turns by itself after so many milliseconds, the first time after one second. The first slide follows the last. */
  pause?: number;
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
  pause,
  activeDotStyle,
  dotStyle,
}: DotCarouselProps<Item>) {
  const strip = useRef<ScrollViewInstance>(null);
  const count = data.length;
  const isRing = !!pause && count > 1;
  // A ring has a copy of the last slide before the first, and of the first after the last.
  const start = isRing ? 1 : 0;
  const slides = isRing ? [...data.slice(-1), ...data, ...data.slice(0, 1)] : data;
  const [place, setPlace] = useState(start);
  const active = isRing ? (place - 1 + count) % count : Math.min(place, count - 1);
  const [wait, setWait] = useState(FIRST_PAUSE);
  const isTurning = useSeen() && isRing;

  const show = (slide: number, animated: boolean) => strip.current?.scrollTo({ x: slide * slideWidth, animated });
  useLayoutEffect(() => show(start, false), [start]);

  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => {
      show(place + 1, true);
      setWait(pause);
    }, wait);
    return () => clearTimeout(timer);
  }, [isTurning, place, wait, pause]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x / slideWidth;
    const nearest = Math.max(0, Math.round(offset));
    setPlace(nearest);
    const isCopy = isRing && (nearest === 0 || nearest > count);
    if (isCopy && Math.abs(offset - nearest) < 0.01) show(nearest === 0 ? count : 1, false);
  };

  if (!count) return null;
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={strip}
        horizontal
        contentOffset={{ x: start * slideWidth, y: 0 }}
        keyboardShouldPersistTaps="handled"
        // The browser snaps to each child by this one, a phone by the interval.
        pagingEnabled
        snapToInterval={slideWidth}
        decelerationRate="fast"
        scrollEnabled={count > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {slides.map((item, index) => {
          const isCopy = isRing && (index === 0 || index > count);
          const slide = <View style={[styles.slide, { paddingLeft: inset }]}>{renderItem(item)}</View>;
          return (
            // The last one is as wide as the window, so that it can come to the start too.
            <View key={index} style={[styles.place, { width: index === slides.length - 1 ? SIZES.width : slideWidth }]}>
              {isCopy ? <Inert when>{slide}</Inert> : slide}
            </View>
          );
        })}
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
  place: { pointerEvents: 'box-none' },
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
