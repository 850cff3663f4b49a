import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaymentFilterOption } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { BottomSheet } from '../BottomSheet';
import { ThemeButton } from '../buttons/ThemeButton';
import { SheetTitle } from '../SheetTitle';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';

interface FilterGroup<Key extends string> {
  key: Key;
  title: string;
  options: PaymentFilterOption[] | null | undefined;
}

interface PaymentFilterSheetProps<Key extends string> {
  groups: FilterGroup<Key>[];
  /** The choice that the sheet opens with. */
  applied: Record<Key, PaymentFilterOption[]>;
  /** The colour of chosen options; green when left out. */
  color?: 'blue';
  onApplyFilter: (chosen: Record<Key, PaymentFilterOption[]>) => void;
  onClose: () => void;
}

const toggled = (chosen: PaymentFilterOption[], option: PaymentFilterOption) =>
  chosen.some(({ id }) => id === option.id) ? chosen.filter(({ id }) => id !== option.id) : [...chosen, option];

/** The filters of a list of payments. A choice counts only after "Apply". */
export function PaymentFilterSheet<Key extends string>({
  groups,
  applied,
  color,
  onApplyFilter,
  onClose,
}: PaymentFilterSheetProps<Key>) {
  const [chosen, setChosen] = useState(applied);
  const isNothing = groups.every(({ key }) => !chosen[key].length);
  const none = Object.fromEntries(groups.map(({ key }) => [key, []])) as unknown as typeof applied;
  const mark = color === 'blue' ? styles.blue : styles.green;
  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle title="Filter payments" onClose={onClose} />
      {groups.map(({ key, title, options }) => (
        <View key={key} style={styles.group}>
          <TextComponent variant="DMSansSemiBold14" style={styles.text}>
            {title}
          </TextComponent>
          <View style={styles.chips}>
            {options?.map((option) => {
              const isChosen = chosen[key].some(({ id }) => id === option.id);
              return (
                <Touchable
                  key={option.id}
                  aria-label={option.displayName}
                  aria-pressed={isChosen}
                  hitSlop={4}
                  onPress={() => setChosen({ ...chosen, [key]: toggled(chosen[key], option) })}
                  style={[styles.chip, isChosen && mark]}
                >
                  <TextComponent
                    variant="DMSansMedium12"
                    style={{ color: isChosen && color === 'blue' ? ink.brand : ink.text }}
                  >
                    {option.displayName}
                  </TextComponent>
                </Touchable>
              );
            })}
          </View>
        </View>
      ))}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ThemeButton
            title="Clear all"
            variant={color === 'blue' ? 'outline' : 'black'}
            disabled={isNothing}
            onPress={() => onApplyFilter(none)}
          />
        </View>
        <View style={styles.button}>
          <ThemeButton
            title="Apply"
            shimmer={color === 'blue'}
            disabled={isNothing}
            onPress={() => onApplyFilter(chosen)}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8, marginTop: 4 },
  text: { color: ink.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    height: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#C4CBD9',
    borderRadius: 18,
  },
  green: { borderColor: ink.good, backgroundColor: '#E4F6EF' },
  blue: { borderColor: ink.brand, backgroundColor: '#E6EEFE' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
