import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { type Figure, FigureBoxes } from '@/ui/figures';
import { chevronNext } from '@/ui/icons/kit';
import { chevronDown, chevronUp } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface Entry {
  name: string;
  figures: Figure[];
  onPress: () => void;
}

interface CategoryCardProps {
  logo?: string;
  title: string;
  figures?: Figure[];
  /** What the open card lists. */
  entries?: Entry[];
  isOpen?: boolean;
  onPress: () => void;
}

/** A kind of insurance with its cost. When the card is open, its sub-categories follow. */
export const CategoryCard = ({ logo, title, figures, entries, isOpen = false, onPress }: CategoryCardProps) => (
  <View style={styles.card}>
    <Touchable aria-expanded={entries && isOpen} onPress={onPress} style={styles.top}>
      <View style={styles.header}>
        {logo && <SvgImage source={{ uri: logo }} style={styles.logo} />}
        <TextComponent variant="DMSansSemiBold16" numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        <SvgImage
          source={{ uri: entries ? (isOpen ? chevronUp : chevronDown)(ink.text) : chevronNext(ink.text) }}
          style={styles.chevron}
        />
      </View>
      {figures && <Ruled>{<FigureBoxes figures={figures} />}</Ruled>}
    </Touchable>
    {isOpen && entries && (
      <Ruled>
        <View style={styles.entries}>
          {entries.map((entry) => (
            <Touchable key={entry.name} onPress={entry.onPress} style={styles.entry}>
              <View style={styles.header}>
                <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
                  {entry.name}
                </TextComponent>
                <SvgImage source={{ uri: chevronNext(ink.brand) }} style={styles.chevron} />
              </View>
              <FigureBoxes figures={entry.figures} />
            </Touchable>
          ))}
        </View>
      </Ruled>
    )}
  </View>
);

const Ruled = ({ children }: { children: ReactNode }) => <View style={styles.ruled}>{children}</View>;

/** Whether a card is open, and the step that opens or closes it. When `of` changes, `startsOpen` applies again. */
export function useFlip(startsOpen: boolean, of: unknown) {
  const [flipped, setFlipped] = useState<{ of: unknown; isOpen: boolean }>();
  const isOpen = flipped && flipped.of === of ? flipped.isOpen : startsOpen;
  return [isOpen, () => setFlipped({ of, isOpen: !isOpen })] as const;
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#FFF',
    boxShadow: '0px 2px 8px rgba(122, 157, 237, 0.16)',
  },
  top: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 16, height: 16 },
  ruled: { paddingTop: 12, borderTopWidth: 1, borderColor: '#EBEEF5' },
  entries: { gap: 16 },
  entry: { gap: 8 },
});
