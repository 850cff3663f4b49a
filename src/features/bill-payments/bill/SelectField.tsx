import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownOptions } from '@/forms/DropDownOptions';
import { ErrorText } from '@/forms/ErrorText';
import { COLORS } from '@/theme/theme';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

interface SelectFieldProps {
  label: string;
  value: string;
  options: string[];
  error: string | undefined;
  onChange: (value: string) => void;
}

/** One of the values that the biller allows. */
export function SelectField({ label, value, options, error, onChange }: SelectFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.field}>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {label}
      </TextComponent>
      <Touchable
        aria-label={value ? `${label}: ${value}` : label}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[styles.box, !!error && styles.wrong]}
      >
        <TextComponent variant="DMSansMedium14" numberOfLines={1} style={[styles.value, !value && styles.empty]}>
          {value || label}
        </TextComponent>
        <SvgImage source={{ uri: chevronDown() }} style={styles.icon} />
      </Touchable>
      <ErrorText hasError message={error} />
      <DropDownOptions
        title="Select Option"
        modalVisible={isOpen}
        toggleModal={() => setIsOpen(false)}
        optiondata={options}
        selectedValue={value}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  text: { color: COLORS.primaryText },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.secondGreyBorder,
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  wrong: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
  value: { flex: 1, color: COLORS.primaryText },
  empty: { color: '#6A7690' },
  icon: { width: 20, height: 20 },
});
