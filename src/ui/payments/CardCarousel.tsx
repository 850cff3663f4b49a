import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { SIZES } from '@/theme/theme';
import { CardStrip } from '../CardStrip';
import { useSeen } from '../useSeen';

const SIDE = 16;
const GAP = 12;

interface CardCarouselProps<Item> {
  items: Item[];
  /** A card's part of the window's width. A single card takes the full width. */
  share: number;
  /** The time until the next card moves in, in milliseconds. */
  pause?: number;
  /** After a swipe, goes on from the card in view, with a whole pause. */
  followsSwipes?: boolean;
  children: (item: Item) => ReactNode;
}

/** Cards side by side. After each pause the next card moves in. */
export function CardCarousel<Item>({ items, share, pause = 4000, followsSwipes, children }: CardCarouselProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const width = items.length > 1 ? share * SIZES.width : SIZES.width - 2 * SIDE;
  const step = width + GAP;

  const [place, setPlace] = useState(0);
  const isSeen = useSeen();

  useEffect(() => {
    if (!isSeen) return;
    const timer = setInterval(() => {
      const next = (place + 1) % items.length;
      list.current?.scrollToOffset({ offset: next * step, animated: true });
      if (!followsSwipes) setPlace(next);
    }, pause);
    return () => clearInterval(timer);
  }, [isSeen, items, step, pause, place, followsSwipes]);

  return (
    <CardStrip
      ref={list}
      items={items}
      idOf={() => null}
      cardWidth={width}
      gap={GAP}
      inset={SIDE}
      snaps
      onScroll={({ nativeEvent }) => {
        if (followsSwipes) setPlace(Math.round(nativeEvent.contentOffset.x / step));
      }}
      contentStyle={styles.strip}
    >
      {children}
    </CardStrip>
  );
}

const styles = StyleSheet.create({ strip: { paddingVertical: 4 } });
