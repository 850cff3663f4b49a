import { type Ref, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { BareInput } from './shared/BareInput';

export const CODE_LENGTH = 6;

type CodeBoxesProps = {
  code: string;
  onChange: (code: string) => void;
  /** The code was refused. The next digit begins a new one. */
  isInvalid: boolean;
  /** Red like a refused code, but the next digit is added to the code. */
  hasError?: boolean;
  ref?: Ref<TextInputInstance>;
};

/**
 * One box for each digit, under a single text field. So a pasted code and the keyboard's own suggestion fill every box,
 * and a screen reader finds one field.
 */
export function CodeBoxes({ code, onChange, isInvalid, hasError = isInvalid, ref }: CodeBoxesProps) {
  const [isFocused, setIsFocused] = useState(false);

  const type = (text: string) => {
    const digits = text.replace(/[^0-9]/g, '');
    const isNew = isInvalid && digits.length > code.length && digits.startsWith(code);
    // Cut here, not by the field, which would count the space in a pasted "123 456".
    const next = digits.slice(isNew ? code.length : 0).slice(0, CODE_LENGTH);
    // A seventh digit is no new code.
    if (next !== code || isInvalid) onChange(next);
  };

  const border = hasError ? styles.invalid : isFocused && styles.focused;
  return (
    <View style={styles.row}>
      {Array.from({ length: CODE_LENGTH }, (_, at) => (
        <View key={at} aria-hidden style={[styles.box, border]}>
          <TextComponent variant="DMSansSemiBold20" style={styles.digit}>
            {code[at] ?? ''}
          </TextComponent>
          {isFocused && at === code.length && <View style={styles.caret} />}
        </View>
      ))}
      <BareInput
        ref={ref}
        aria-label="6 digit code"
        aria-invalid={hasError}
        inputMode="numeric"
        autoComplete="one-time-code"
        caretHidden
        value={code}
        selection={{ start: code.length, end: code.length }}
        onChangeText={type}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    width: 46,
    height: 54,
    borderWidth: 1.5,
    borderColor: '#D3D9E5',
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
  },
  focused: { borderColor: ink.brand },
  invalid: { borderColor: COLORS.errorBorderColor, backgroundColor: '#FEF6F6' },
  digit: { color: COLORS.primaryText },
  caret: { position: 'absolute', width: 2, height: 22, borderRadius: 1, backgroundColor: ink.brand },
  // iOS gives no touches to a fully transparent field.
  input: {
    position: 'absolute',
    inset: 0,
    color: 'transparent',
    opacity: 0.02,
  },
});
