import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { CardStrip, type CardStripProps } from '@/ui/CardStrip';
import { Entering, fadeIn, slideIn, slideOut } from '@/ui/Entering';
import { BottomAnimatedContainer } from './BottomAnimatedContainer';

/** What the panels of the top features have in common: they fade in and out over the full width. */
export const Panel = ({ children }: { children: ReactNode }) => (
  <Entering from={fadeIn} to={fadeIn} style={styles.panel}>
    {children}
  </Entering>
);

type PanelStripProps<Item> = Pick<CardStripProps<Item>, 'items' | 'idOf' | 'cardWidth' | 'gap' | 'children'> & {
  /** The room under the cards. */
  bottom?: number;
};

/** The cards of a panel, which slide in and out together. Their shadows have room in the strip. */
export const PanelStrip = <Item,>({ bottom = 12, ...strip }: PanelStripProps<Item>) => (
  <Entering from={slideIn} to={slideOut} duration={200}>
    <CardStrip {...strip} style={styles.strip} contentStyle={[styles.content, { paddingBottom: bottom }]} />
  </Entering>
);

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
  strip: { marginTop: -16 },
  content: { paddingTop: 16 },
  foot: { width: '100%', paddingTop: 8, paddingHorizontal: 12 },
});
