import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type ColorValue,
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

export interface Tab<Key extends string> {
  key: Key;
  label: string;
  /** Before the label. The caller draws it anew for the selected tab. */
  icon?: ReactNode;
}

export interface TabsProps<Key extends string> {
  tabs: readonly Tab<Key>[];
  /** May change without a tap, as when the page scrolls: the row then brings that tab into view. */
  selected: Key;
  onSelect: (key: Key) => void;
  /** Equal shares of the width. Otherwise each is as wide as its label, and the row scrolls. */
  isEqual?: boolean;
  /** The grounds, and the label and border of a tab that isn't selected; blue and pale blue without them. */
  colors?: { selected: ColorValue; other: ColorValue; otherLabel: ColorValue; otherLine?: string };
}

const blue = { selected: ink.brand, other: '#D3DEFF', otherLabel: ink.brand };

/** The other tabs are white with grey labels, in a line. */
export const outlined = { selected: ink.brand, other: ink.onDark, otherLabel: ink.muted, otherLine: ink.line };

/** How much of the row stays free before the selected tab, so that the one before it can be seen. */
const LEAD = 0.3;

/** So much of the next tab has to be visible at the edge, or the user wouldn't know that there are more. */
const HINT = 12;

/** Only the buttons. The caller draws the pages, with `Inert` around the hidden ones. */
export function Tabs<Key extends string>({ tabs, selected, onSelect, isEqual, colors = blue }: TabsProps<Key>) {
  const row = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const places = useRef(new Map<Key, LayoutChangeEvent['nativeEvent']['layout']>());
  const [isTight, setIsTight] = useState(false);

  const show = (animated: boolean) => {
    const place = places.current.get(selected);
    if (!place || !width.current) return;
    row.current?.scrollTo({ x: Math.max(0, place.x - LEAD * width.current), animated });
  };
  const follow = useEffectEvent(() => show(true));
  useEffect(() => follow(), [selected]);

  /** If the row ends just behind a tab, narrower tabs make the next one visible. */
  const hint = () => {
    const all = [...places.current.values()];
    if (isEqual || !width.current || all.length < tabs.length) return;
    const isCut = all.some(({ x, width: wide }) => x < width.current - HINT && x + wide > width.current + 1);
    if (!isCut && all.some(({ x }) => x >= width.current - HINT)) setIsTight(true);
  };

  const onRowLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    width.current = nativeEvent.layout.width;
    hint();
    show(false);
  };
  const onTabLayout = (key: Key) => (event: LayoutChangeEvent) => {
    places.current.set(key, event.nativeEvent.layout);
    hint();
    if (key === selected) show(false);
  };

  const buttons = tabs.map(({ key, label, icon }) => {
    const isSelected = key === selected;
    return (
      <Touchable
        key={key}
        role="tab"
        aria-selected={isSelected}
        hitSlop={4}
        onPress={() => onSelect(key)}
        onLayout={onTabLayout(key)}
        style={[
          styles.tab,
          isEqual ? styles.share : styles.single,
          isTight && styles.tight,
          { backgroundColor: isSelected ? colors.selected : colors.other },
          colors.otherLine && { borderWidth: 1, borderColor: isSelected ? colors.selected : colors.otherLine },
        ]}
      >
        {icon}
        <TextComponent
          variant="DMSansSemiBold14"
          numberOfLines={1}
          style={[styles.label, { color: isSelected ? ink.onDark : colors.otherLabel }]}
        >
          {label}
        </TextComponent>
      </Touchable>
    );
  });

  if (isEqual) {
    return (
      <View role="tablist" style={styles.shares}>
        {buttons}
      </View>
    );
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      role="tablist"
      onLayout={onRowLayout}
      style={styles.row}
      contentContainerStyle={styles.singles}
    >
      {buttons}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  singles: { gap: 8, paddingHorizontal: 16 },
  shares: { flexDirection: 'row', borderRadius: 8, overflow: 'hidden' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingVertical: 8,
  },
  single: { paddingHorizontal: 16, borderRadius: 8 },
  tight: { paddingHorizontal: 10 },
  share: { flex: 1, paddingHorizontal: 4 },
  label: { flexShrink: 1 },
});
