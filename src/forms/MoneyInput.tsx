import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { TextComponent } from '@/ui/TextComponent';
import { amountInWords } from './shared/amountInWords';
import { BareInput } from './shared/BareInput';
import type { InputProps } from './shared/input';
import { useTextField } from './shared/useTextField';

type MoneyInputProps = Omit<InputProps, 'disabled'>;

/** A large amount on a dark screen, with the same amount in words below. */
export function MoneyInput({ label, value, onChange, validations, ...props }: MoneyInputProps) {
  const { input, inputProps, focus } = useTextField({
    ...props,
    value,
    displayFormatType: 'LOCAL_NUMBER',
    inputType: 'number',
    validations: { ...validations, allowedDecimal: false },
    onChange: (change) => {
      // "0500" is the same amount as "500".
      if (!value || !change.value || Number(change.value) !== Number(value)) onChange?.(change);
    },
  });
  return (
    <View>
      <PressArea style={styles.box} onPress={focus}>
        <TextComponent style={styles.amount}>₹</TextComponent>
        <BareInput
          {...inputProps}
          ref={input}
          style={[styles.amount, styles.digits]}
          aria-label={label || 'Amount'}
          keyboardType="numeric"
          cursorColor="#FDFDFD"
          selectionColor="#FDFDFD"
        />
      </PressArea>
      <TextComponent variant="ManropBold14" style={styles.words}>
        (₹ {amountInWords(value)})
      </TextComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: '#0E54E1',
  },
  amount: { color: '#FDFDFD', fontFamily: FONTS.plusJakartaSansBold, fontSize: 32 },
  digits: { flex: 1 },
  words: { marginTop: 8, color: COLORS.textGreyFour, textAlign: 'center' },
});
