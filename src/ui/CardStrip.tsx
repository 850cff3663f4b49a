import { type ReactElement, type ReactNode, type Ref, useState } from 'react';
import { FlatList, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SIZES } from '@/theme/theme';

export type CardStripProps<Item> = {
  items: readonly Item[];
  /** Names an item; its place in the list makes the name unique. */
  idOf: (item: Item) => string | number | null | undefined;
  cardWidth: number;
  /** Between two cards. */
  gap?: number;
  /** Left free before the first card and after the last. */
  inset?: number;
  /** Stands behind the last card. */
  end?: ReactElement;
  style?: StyleProp<ViewStyle>;
  /** For room above and below the cards: the strip cuts their shadows off. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Comes to rest at the start of a card. */
  snaps?: boolean;
  onScroll?: ScrollViewProps['onScroll'];
  ref?: Ref<FlatList<Item>>;
  children: (item: Item) => ReactNode;
};

/** Cards side by side, as high as the highest of them. However many there are, only those near the window are drawn. */
export function CardStrip<Item>({
  items,
  idOf,
  cardWidth,
  gap = 12,
  inset = 12,
  end,
  style,
  contentStyle,
  snaps,
  onScroll,
  ref,
  children,
}: CardStripProps<Item>) {
  // Kept, because the list removes cards out of sight: the page below would jump when the highest card goes.
  const [highest, setHighest] = useState({ items, height: 0 });
  const height = highest.items === items ? highest.height : 0;
  const step = cardWidth + gap;
  const last = end ? items.length : items.length - 1;

  return (
    <FlatList
      ref={ref}
      horizontal
      onScroll={onScroll}
      scrollEventThrottle={100}
      {...(snaps && { snapToInterval: step, decelerationRate: 'fast' })}
      data={items}
      keyExtractor={(item, index) => `${idOf(item) ?? ''}_${index}`}
      renderItem={({ item, index }) => (
        <Card item={item} draw={children} width={cardWidth} marginRight={index === last ? 0 : gap} />
      )}
      getItemLayout={(_, index) => ({ length: step, offset: inset + index * step, index })}
      ListFooterComponent={end}
      ListFooterComponentStyle={styles.end}
      initialNumToRender={Math.ceil(SIZES.width / step)}
      windowSize={5}
      onContentSizeChange={(_, drawn) => setHighest({ items, height: Math.max(height, drawn) })}
      alwaysBounceHorizontal={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
      contentContainerStyle={[{ minHeight: height, paddingHorizontal: inset }, contentStyle]}
    />
  );
}

interface CardProps<Item> {
  item: Item;
  draw: (item: Item) => ReactNode;
  width: number;
  marginRight: number;
}

/** The list draws all its rows again for each of its changes. As a component, a card's content isn't drawn again. */
const Card = <Item,>({ item, draw, ...space }: CardProps<Item>) => <View style={space}>{draw(item)}</View>;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  end: { flexDirection: 'row' },
});
