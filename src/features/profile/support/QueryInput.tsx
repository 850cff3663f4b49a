import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorText } from '@/forms/ErrorText';
import { BareInput } from '@/forms/shared/BareInput';
import { WithMessage } from '@/forms/shared/WithMessage';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';

export const LONGEST_QUERY = 1000;

interface QueryInputProps {
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
}

/** Counts the characters. A text that is too long isn't cut. */
export function QueryInput({ value, onChangeText, error }: QueryInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const left = LONGEST_QUERY - value.length;
  const isWrong = left < 0 || !!error;
  return (
    <WithMessage hasError={isWrong} message={error} style={styles.field}>
      <TextComponent variant="DMSansMedium14" style={[styles.label, isFocused && !error && styles.lit]}>
        Query
      </TextComponent>
      <View style={[styles.box, isFocused && styles.focused, isWrong && styles.wrong]}>
        <BareInput
          aria-label="Query"
          aria-invalid={isWrong}
          multiline
          value={value}
          placeholder="Write your query here..."
          placeholderTextColor="#6A7690"
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.input}
        />
        <TextComponent variant="DMSansRegular12" aria-live="polite" style={left < 0 ? styles.excess : styles.count}>
          {left < 0 ? `Too long, shorten by ${-left} characters` : `You've got ${left} characters left`}
        </TextComponent>
      </View>
      <ErrorText hasError message={error} />
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { color: COLORS.primaryText },
  lit: { color: '#4070FF' },
  box: {
    height: 300,
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.secondGreyBorder,
    borderRadius: 12,
  },
  focused: { borderColor: '#4070FF' },
  wrong: { borderColor: COLORS.errorBorderColor },
  input: {
    flex: 1,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  count: { color: ink.muted },
  excess: { color: '#C4321C' },
});
