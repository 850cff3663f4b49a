import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { phone } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';

type NumberInputProps = {
  number: string;
  enterNumber: (text: string) => void;
  onSubmit: () => void;
};

/** An Indian mobile number; the country code is not part of it. */
export function NumberInput({ number, enterNumber, onSubmit }: NumberInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.row, isFocused && styles.focused]}>
      <SvgImage source={{ uri: phone() }} style={styles.icon} />
      <TextComponent variant="DMSansMedium14">+91</TextComponent>
      <View style={styles.divider} />
      <TextInput
        aria-label="Mobile number"
        placeholder="10 digit mobile number"
        placeholderTextColor={ink.muted}
        inputMode="numeric"
        autoComplete="tel-national"
        value={number}
        onChangeText={enterNumber}
        onSubmitEditing={onSubmit}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 56,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: '#F3F4F9',
  },
  focused: { borderColor: ink.brand },
  icon: { width: 20, height: 20 },
  divider: { width: 1, height: 24, backgroundColor: '#D3D9E5' },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    color: COLORS.primaryText,
    outlineStyle: 'none' as 'solid',
  },
});
