/*
 * Draws label-and-value pairs side by side, either as framed boxes or as columns with rules
 * between them. Both keep the order of the list and use the label as the React key, so the labels
 * within one list have to differ. The boxes take their colours from the theme, while the columns
 * accept a set from the caller.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { TextComponent } from './TextComponent';

/** A label and its value. */
export type Figure = readonly [label: string, value: string];

/** Framed boxes side by side. */
export const FigureBoxes = ({ figures }: { figures: Figure[] }) => (
  <View style={styles.row}>
    {figures.map(([label, value]) => (
      <View key={label} style={styles.box}>
        <TextComponent variant="DMSansRegular12" style={styles.label}>
          {label}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.value}>
          {value}
        </TextComponent>
      </View>
    ))}
  </View>
);

interface FigureColumnsProps {
  figures: Figure[];
  /**
   * Replaces the default set as a whole, so all three colours have to be given.
   */
  colors?: { label: ColorValue; value: ColorValue; line: ColorValue };
}

const light = { label: ink.muted, value: ink.text, line: ink.line };

/** Columns with thin rules between them. */
export const FigureColumns = ({ figures, colors = light }: FigureColumnsProps) => (
  <View style={styles.columns}>
    {figures.map(([label, value], index) => (
      <View key={label} style={[styles.column, index > 0 && [styles.ruled, { borderColor: colors.line }]]}>
        <TextComponent variant="DMSansRegular12" style={{ color: colors.label }}>
          {label}
        </TextComponent>
        <TextComponent variant="DMSansSemiBold12" style={{ color: colors.value }}>
          {value}
        </TextComponent>
      </View>
    ))}
  </View>
);

/**
 * Boxes share the width equally, because `flex: 1` starts each from zero. Columns start from the
 * width of their text and share only what is left over. `space-between` keeps the values on one
 * lower edge when a neighbour's label wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 8,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 8,
  },
  label: { color: ink.muted },
  value: { color: ink.text },
  columns: { flexDirection: 'row' },
  column: { flexGrow: 1, flexShrink: 1, justifyContent: 'space-between', gap: 4 },
  ruled: { marginLeft: 8, paddingLeft: 8, borderLeftWidth: 1 },
});
