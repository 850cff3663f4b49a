import { ScrollView, StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface FilterChipsProps {
  values: string[];
  selected: string;
  onSelect: (value: string) => void;
}

/** Which kind of insurance the cards have to bring. */
export const FilterChips = ({ values, selected, onSelect }: FilterChipsProps) => (
  <ScrollView
    horizontal
    keyboardShouldPersistTaps="handled"
    role="radiogroup"
    aria-label="Insurance"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.row}
  >
    {values.map((value) => {
      const isSelected = value === selected;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isSelected}
          hitSlop={4}
          onPress={() => onSelect(value)}
          style={[styles.chip, isSelected && styles.selected]}
        >
          <TextComponent variant="DMSansSemiBold12" style={{ color: isSelected ? ink.onDark : ink.text }}>
            {value}
          </TextComponent>
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: 16 },
  chip: {
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 18,
    backgroundColor: ink.onDark,
  },
  selected: { borderColor: COLORS.lightBlue, backgroundColor: COLORS.lightBlue },
});
