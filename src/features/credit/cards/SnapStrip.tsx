import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewStyle } from 'react-native';

interface SnapStripProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of each item, with the gap after it. */
  width: number;
  /** Left free before the first item and after the last. An item comes to rest as far from the edge. */
  side: number;
  selected: number;
  /** Called when the strip has come to rest on another item, not for the items that it passes. */
  onSelect: (index: number) => void;
}

/** How long a strip lies still before it counts as settled. */
const REST = 120;

/** Items in a row that snap. It can be moved by the user, or by a new `selected`. */
export function SnapStrip<Item>({ items, keyOf, renderItem, width, side, selected, onSelect }: SnapStripProps<Item>) {
  const strip = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  /** The item that the app is scrolling to. */
  const heading = useRef<number>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  // The last item may be too close to the end to reach its place.
  const settledAt = () => Math.min(items.length - 1, Math.max(0, Math.round(offset.current / width)));
  const settle = () => {
    const goal = heading.current;
    heading.current = undefined;
    const index = settledAt();
    // A slow phone pauses while the app moves the strip: nobody has chosen what lies there.
    if (goal !== undefined && goal !== index) strip.current?.scrollTo({ x: goal * width, animated: false });
    else if (index !== selected) onSelect(index);
  };
  const follow = useEffectEvent((animated: boolean) => {
    const place = (animated ? heading.current : undefined) ?? settledAt();
    if (place === selected) return;
    heading.current = selected;
    strip.current?.scrollTo({ x: selected * width, animated });
  });
  useEffect(() => follow(true), [selected]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      // Makes the browser snap to each item. Phones use the interval.
      pagingEnabled
      snapToInterval={width}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEnabled={items.length > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onContentSizeChange={() => follow(false)}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
        clearTimeout(rest.current);
        rest.current = setTimeout(settle, REST);
      }}
      onTouchStart={() => {
        heading.current = undefined;
      }}
      style={[styles.strip, { scrollPaddingLeft: side } as ViewStyle]}
      contentContainerStyle={{ paddingHorizontal: side }}
    >
      {items.map((item, index) => (
        <View key={keyOf(item, index)} style={{ width }}>
          {renderItem(item, index)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0 } });
