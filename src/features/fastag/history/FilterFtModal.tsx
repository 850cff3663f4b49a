import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FastagFilters, PaymentFilterOption } from '@/api/types/payments';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface Filters {
  statuses: PaymentFilterOption[];
  months: PaymentFilterOption[];
}

interface FilterFtModalProps {
  options: FastagFilters;
  /** What it starts from. */
  applied: Filters;
  onApplyFilter: (chosen: Filters) => void;
  onClose: () => void;
}

const toggled = (chosen: PaymentFilterOption[], option: PaymentFilterOption) =>
  chosen.some(({ id }) => id === option.id) ? chosen.filter(({ id }) => id !== option.id) : [...chosen, option];

/** Narrows the history. What is changed and not applied is dropped. */
export function FilterFtModal({ options, applied, onApplyFilter, onClose }: FilterFtModalProps) {
  const [{ statuses, months }, setChosen] = useState(applied);
  const isNothing = !statuses.length && !months.length;
  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle title="Filter payments" onClose={onClose} />
      <Group
        title="Status"
        options={options.paymentStatusFilters}
        chosen={statuses}
        onPress={(option) => setChosen({ statuses: toggled(statuses, option), months })}
      />
      <Group
        title="Date"
        options={options.paymentDateFilters}
        chosen={months}
        onPress={(option) => setChosen({ statuses, months: toggled(months, option) })}
      />
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ThemeButton
            title="Clear all"
            variant="black"
            disabled={isNothing}
            onPress={() => onApplyFilter({ statuses: [], months: [] })}
          />
        </View>
        <View style={styles.button}>
          <ThemeButton title="Apply" disabled={isNothing} onPress={() => onApplyFilter({ statuses, months })} />
        </View>
      </View>
    </BottomSheet>
  );
}

interface GroupProps {
  title: string;
  options: PaymentFilterOption[] | null | undefined;
  chosen: PaymentFilterOption[];
  onPress: (option: PaymentFilterOption) => void;
}

const Group = ({ title, options, chosen, onPress }: GroupProps) => (
  <View style={styles.group}>
    <TextComponent variant="DMSansSemiBold14" style={styles.text}>
      {title}
    </TextComponent>
    <View style={styles.chips}>
      {options?.map((option) => {
        const isChosen = chosen.some(({ id }) => id === option.id);
        return (
          <Touchable
            key={option.id}
            aria-label={option.displayName}
            aria-pressed={isChosen}
            hitSlop={4}
            onPress={() => onPress(option)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <TextComponent variant="DMSansMedium12" style={styles.text}>
              {option.displayName}
            </TextComponent>
          </Touchable>
        );
      })}
    </View>
  </View>
);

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
  chosen: { borderColor: ink.good, backgroundColor: '#E4F6EF' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1 },
});
