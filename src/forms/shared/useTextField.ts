import { useRef, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { inputFormatter, inputValidator } from '@/common/rules/formatting';
import type { InputProps } from './input';
import { keepAllSelected, keepCaret } from './keepCaret';

export type TextFieldProps = InputProps & {
  displayFormatType?: string;
  /** What may be typed: see `inputValidator`. */
  inputType?: string;
};

/** Shows the plain value while the field is edited, and the formatted one otherwise. */
export function useTextField({
  name = '',
  value,
  onChange,
  disabled,
  readonly,
  hasError,
  validations,
  displayFormatType,
  inputType,
}: TextFieldProps) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const shown = isFocused ? value : inputFormatter({ displayFormatType, value }, 'display');

  const inputProps: TextInputProps & { 'aria-invalid'?: boolean } = {
    'aria-invalid': hasError,
    value: String(shown ?? ''),
    // Some phones report the formatting of the text like an edit.
    onChangeText: (text) => {
      if (!isFocused) return;
      keepCaret(input.current);
      const options = { ...validations, before: String(value ?? '') };
      onChange?.({ name, value: inputValidator(inputType, text, validations?.textTransform, options) });
    },
    onFocus: () => {
      keepAllSelected(input.current);
      setIsFocused(true);
    },
    onBlur: () => setIsFocused(false),
    onEndEditing: () => setIsFocused(false),
    editable: !disabled && !readonly,
    autoCapitalize: validations?.textTransform === 'uppercase' ? 'characters' : 'none',
  };
  return { input, inputProps, isFocused, focus: () => input.current?.focus() };
}

export type TextField = ReturnType<typeof useTextField>;
