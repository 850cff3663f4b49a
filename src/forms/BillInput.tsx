import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, type TextInputInstance } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorText } from './ErrorText';
import { BareInput } from './shared/BareInput';
import { WithMessage } from './shared/WithMessage';

export interface BillInputProps {
  /** Stands above the field. */
  fieldName?: string;
  /** Follows "Enter ". */
  placeHolderName: string;
  /** In place of "Enter …". */
  placeholder?: string;
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
  keyboardType?: KeyboardTypeOptions;
  /** What may be typed: see `inputValidator`. */
  inputType?: string;
  /** Counted once a pasted text is clean. */
  maxLength?: number;
  /** True when left out. */
  editable?: boolean;
  autoFocus?: boolean;
  /** A sign stands over the right end. */
  hasSign?: boolean;
}

/** A line of text for a biller. The caller decides when an error shows. */
export function BillInput({
  fieldName,
  placeHolderName,
  placeholder = `Enter ${placeHolderName}`,
  error,
  editable = true,
  hasSign,
  inputType,
  maxLength,
  onChangeText,
  ...input
}: BillInputProps) {
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <WithMessage message={error}>
      <Pressable accessible={false} tabIndex={-1} style={styles.field} onPress={() => field.current?.focus()}>
        {!!fieldName && (
          <TextComponent
            variant="DMSansMedium14"
            numberOfLines={1}
            style={[styles.label, isFocused && !error && styles.lit]}
          >
            {fieldName}
          </TextComponent>
        )}
        <BareInput
          {...input}
          ref={field}
          aria-label={fieldName ?? placeholder}
          aria-invalid={!!error}
          placeholder={placeholder}
          placeholderTextColor="#6A7690"
          editable={editable}
          onChangeText={(text) =>
            onChangeText(
              inputValidator(inputType, text, undefined, { allowedDecimal: false, maxLength, before: input.value }),
            )
          }
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[
            styles.box,
            !editable && styles.fixed,
            hasSign && styles.beforeSign,
            isFocused && styles.focused,
            !!error && styles.wrong,
          ]}
        />
        <ErrorText hasError message={error} />
      </Pressable>
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  label: { color: COLORS.primaryText },
  lit: { color: '#4070FF' },
  box: {
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.secondGreyBorder,
    borderRadius: 12,
    backgroundColor: COLORS.whiteColor,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
  },
  beforeSign: { paddingRight: 40 },
  // In a browser dots tell that there is more than the field shows.
  fixed: { backgroundColor: '#F1F4FA', ...({ textOverflow: 'ellipsis' } as object) },
  focused: { borderColor: '#4070FF' },
  wrong: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
});
