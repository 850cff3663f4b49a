import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SIZES } from '@/theme/theme';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { Entering, fadeIn, slideIn } from '@/ui/Entering';
import { Stagger } from '@/ui/Stagger';
import { BottomAnimatedContainer } from './BottomAnimatedContainer';

/** What the panels of the top features have in common: they fade in over the full width. */
export const Panel = ({ children }: { children: ReactNode }) => (
  <Entering from={fadeIn} style={styles.panel}>
    {children}
  </Entering>
);

const SLIDE = 200;

type CardStripProps<Item> = {
  items: Item[];
  /** Names an item; its place in the list makes the name unique. */
  idOf: (item: Item) => string | number | null | undefined;
  cardWidth: number;
  gap: number;
  /** The room under the cards. */
  bottom?: number;
  /** The cards stay where they are; a finger on them moves the page. */
  isStill?: boolean;
  children: (item: Item) => ReactNode;
};

/** Cards in a row that slide in together. The strip leaves their shadows room without moving them down. */
export function CardStrip<Item>({ items, idOf, cardWidth, gap, bottom = 12, isStill, children }: CardStripProps<Item>) {
  // Those that can be seen come first: a home with many policies would stand later because of them.
  const [isWhole, setIsWhole] = useState(false);
  useEffect(() => {
    const rest = setTimeout(() => setIsWhole(true), SLIDE);
    return () => clearTimeout(rest);
  }, []);
  const drawn = isWhole ? items : items.slice(0, Math.ceil(SIZES.width / (cardWidth + gap)));
  const content = [styles.content, { paddingBottom: bottom }];
  const cards = (
    <Stagger initialEnteringDelay={0} duration={SLIDE} entering={slideIn}>
      <View style={[styles.cards, { gap }]}>
        {drawn.map((item, index) => (
          <View key={`${idOf(item) ?? ''}_${index}`} style={{ width: cardWidth }}>
            {children(item)}
          </View>
        ))}
      </View>
    </Stagger>
  );
  if (isStill) return <View style={[styles.strip, styles.still, content]}>{cards}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip} contentContainerStyle={content}>
      {cards}
    </ScrollView>
  );
}

/** The button under a panel, which leads to the whole of what the panel shows. */
export const PanelButton = ({ title, delay, onPress }: { title: string; delay: number; onPress: () => void }) => (
  <BottomAnimatedContainer
    containerHeight={100}
    delay={delay}
    leftStyle={styles.foot}
    leftComponent={<PrimaryAltButton title={title} defaultIcon onPress={onPress} />}
  />
);

const styles = StyleSheet.create({
  panel: { width: '100%' },
  strip: { flexGrow: 0, marginTop: -16 },
  still: { overflow: 'hidden' },
  content: { paddingTop: 16, paddingHorizontal: 12 },
  cards: { flexDirection: 'row' },
  foot: { width: '100%', paddingTop: 8, paddingHorizontal: 12 },
});
