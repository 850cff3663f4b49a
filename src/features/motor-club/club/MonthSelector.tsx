import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { triangleXml } from '@/assets/icons';
import { SelectValueModal } from '@/forms/SelectValueModal';
import { ink } from '@/theme/ink';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const names = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

interface MonthSelectorProps {
  /** 1 to 12. */
  value: number | undefined;
  availableMonths: number[];
  onChange: (month: number) => void;
}

export function MonthSelector({ value = 0, availableMonths, onChange }: MonthSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (!availableMonths.length) return null;
  return (
    <>
      <Touchable
        aria-label={`Month: ${names[value - 1] ?? ''}`}
        hitSlop={8}
        onPress={() => setIsOpen(true)}
        style={styles.pill}
      >
        <TextComponent variant="DMSansSemiBold12" style={styles.name}>
          {names[value - 1]}
        </TextComponent>
        <SvgImage source={{ uri: triangleXml() }} style={styles.triangle} />
      </Touchable>
      <SelectValueModal
        modalVisible={isOpen}
        toggleModal={() => setIsOpen(false)}
        label="Select Month"
        option={availableMonths.map((month) => ({ value: month, label: names[month - 1] ?? '' }))}
        selectedValue={value}
        searchEnabled={false}
        onChange={(month) => {
          onChange(Number(month));
          setIsOpen(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#232D40',
  },
  name: { color: ink.onDark },
  triangle: { width: 12, height: 12 },
});
