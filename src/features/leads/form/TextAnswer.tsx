/*
 * Shows a text input whose text comes from the parent, and cleans what is typed before reporting
 * it. Each change goes through `inputValidator` together with the text that stood there before,
 * and the result comes back as the new `value`. Only the focus is kept here, for the look of the
 * box.
 */
import { useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { BareInput } from '@/forms/shared/BareInput';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { AnswerBox } from './AnswerBox';
import type { InputProps } from './input';

/**
 * React Native has no keyboard type called 'alpha', so it is translated. A name that isn't listed
 * is passed on as it stands.
 */
const keyboards: Record<string, KeyboardTypeOptions> = { numeric: 'numeric', alpha: 'ascii-capable' };

/** One line of text, as it is typed. */
export function TextAnswer({ field, value, hasError, placeholder, onChange }: InputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { fieldName, name, readonly, keyBoardType, maxLength } = field;
  // Null and undefined become an empty text, which keeps the input controlled; a stored number
  // shows as its digits.
  const text = String(value ?? '');
  const clean = (typed: string) =>
    inputValidator(keyBoardType === 'numeric' ? 'number' : undefined, typed, undefined, {
      allowedDecimal: false,
      maxLength,
      before: text,
    });
  return (
    <AnswerBox hasError={hasError} isActive={isFocused}>
      <BareInput
        aria-label={name}
        aria-invalid={hasError}
        value={text}
        placeholder={placeholder}
        placeholderTextColor="#8D9AB2"
        editable={!readonly}
        keyboardType={
          keyBoardType ? (keyboards[keyBoardType] ?? (keyBoardType as KeyboardTypeOptions)) : 'ascii-capable'
        }
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onChangeText={(typed) => onChange({ name: fieldName, value: clean(typed) })}
        style={styles.text}
      />
    </AnswerBox>
  );
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    alignSelf: 'stretch',
    color: ink.text,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    textAlign: 'left',
  },
});
