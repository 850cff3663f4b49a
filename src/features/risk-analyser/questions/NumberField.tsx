import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { inputFormatter, inputValidator } from '@/common/rules/formatting';
import { BareInput } from '@/forms/shared/BareInput';
import { keepCaret } from '@/forms/shared/keepCaret';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { TextComponent } from '@/ui/TextComponent';
import { type NumberQuestion, numbers } from './steps';

const units = [
  [10_000_000, 'Cr'],
  [100_000, 'L'],
  [1000, 'K'],
] as const;

/** "1.5 L". The unit is chosen before rounding. */
function shortAmount(amount: number) {
  const unit = units.find(([from]) => amount >= from);
  return unit ? `${Number((amount / unit[0]).toFixed(1))} ${unit[1]}` : String(amount);
}

interface NumberFieldProps {
  question: NumberQuestion;
  value: string;
  onChange: (value: string) => void;
  error: string;
  /** A range is chosen in its place. */
  isLocked: boolean;
  opensKeyboard: boolean;
}

/** For whole numbers; those in rupees get their commas while they are typed. */
export function NumberField({ question, value, onChange, error, isLocked, opensKeyboard }: NumberFieldProps) {
  const { placeholder, digits, isAmount } = numbers[question];
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);

  useEffect(() => {
    if (!opensKeyboard) return;
    const timer = setTimeout(() => input.current?.focus());
    return () => clearTimeout(timer);
  }, [opensKeyboard]);

  const change = (text: string) => {
    keepCaret(input.current);
    // Only what is left of a pasted "Rs. 15,00,000" counts towards the length.
    const typed = inputValidator('number', text, undefined, {
      allowedDecimal: false,
      allowedSpace: false,
      maxLength: digits,
      before: value,
    });
    // A zero before a number says nothing, nor does a comma that was taken out.
    if (!typed || !value || Number(typed) !== Number(value)) onChange(typed);
  };

  const shown = isAmount ? inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value }, 'display') : value;
  return (
    <WithMessage message={error} style={styles.field}>
      <PressArea
        onPress={() => input.current?.focus()}
        style={[styles.box, isFocused && styles.focused, !!error && styles.invalid]}
      >
        {isAmount && <TextComponent style={styles.text}>₹</TextComponent>}
        <BareInput
          ref={input}
          aria-label={placeholder}
          aria-invalid={!!error}
          placeholder={placeholder}
          placeholderTextColor="#6A6D76"
          value={shown}
          onChangeText={change}
          editable={!isLocked}
          keyboardType="numeric"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.text, styles.input]}
        />
        {isAmount && Number(value) > 0 && (
          <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
            {shortAmount(Number(value))}
          </TextComponent>
        )}
      </PressArea>
      {!!error && (
        <MessageText variant="DMSansMedium14" role="alert" style={{ color: ink.dangerText }}>
          {error}
        </MessageText>
      )}
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: '#F3F4F9',
  },
  focused: { borderColor: ink.brand },
  invalid: { borderColor: ink.danger },
  text: { fontFamily: FONTS.plusJakartaSansMedium, fontSize: 16, color: ink.text },
  input: { flex: 1, height: '100%' },
});
