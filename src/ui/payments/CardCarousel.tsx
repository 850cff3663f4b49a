import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SIZES } from '@/theme/theme';
import { useSeen } from '../useSeen';

const SIDE = 16;
const GAP = 12;

interface CardCarouselProps<Item> {
  items: Item[];
  /** Of the window, for each of several cards. One alone is as wide as its place. */
  share: number;
  /** Until the next card comes, in milliseconds. */
  pause?: number;
  children: (item: Item) => ReactNode;
}

/** Cards side by side. After each pause the next one comes, whatever the user has swiped. */
export function CardCarousel<Item>({ items, share, pause = 4000, children }: CardCarouselProps<Item>) {
  const list = useRef<ScrollView>(null);
  const width = items.length > 1 ? share * SIZES.width : SIZES.width - 2 * SIDE;
  const step = width + GAP;

  const place = useRef(0);
  const isSeen = useSeen();

  useEffect(() => {
    if (!isSeen) return;
    const timer = setInterval(() => {
      place.current = (place.current + 1) % items.length;
      list.current?.scrollTo({ x: place.current * step, animated: true });
    }, pause);
    return () => clearInterval(timer);
  }, [isSeen, items, step, pause]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={step}
      contentContainerStyle={styles.strip}
    >
      {items.map((item, index) => (
        <View key={index} style={{ width }}>
          {children(item)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: GAP, paddingHorizontal: SIDE, paddingVertical: 4 },
});
