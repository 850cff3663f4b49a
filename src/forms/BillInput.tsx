import { type ReactNode, useRef, useState } from 'react';
import { Animated, type KeyboardTypeOptions, StyleSheet, type TextInputInstance, View } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { COLORS, FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { ErrorText } from './ErrorText';
import { BareInput } from './shared/BareInput';
import { PrefixIcon } from './shared/PrefixIcon';
import { BlendingText, useBlend } from './shared/useBlend';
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
  /** Counts only the characters that are allowed, also in a pasted text. */
  maxLength?: number;
  /** True when left out. */
  editable?: boolean;
  autoFocus?: boolean;
  prefixIconType?: string;
  /** 20 by 20, at the right end. */
  sign?: ReactNode;
}

const FOCUS = '#4070FF';

/** A line of text for a biller. The caller decides when an error shows. */
export function BillInput({
  fieldName,
  placeHolderName,
  placeholder = `Enter ${placeHolderName}`,
  error,
  editable = true,
  prefixIconType,
  sign,
  inputType,
  maxLength,
  onChangeText,
  ...input
}: BillInputProps) {
  const field = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  const blend = useBlend(isFocused && !error);
  return (
    <WithMessage message={error}>
      <PressArea style={styles.field} onPress={() => field.current?.focus()}>
        {!!fieldName && (
          <BlendingText variant="DMSansMedium14" numberOfLines={1} style={{ color: blend(COLORS.primaryText, FOCUS) }}>
            {fieldName}
          </BlendingText>
        )}
        <Animated.View
          style={[
            styles.box,
            !editable && styles.fixed,
            { borderColor: blend(COLORS.secondGreyBorder, FOCUS) },
            !!error && styles.wrong,
          ]}
        >
          <PrefixIcon type={prefixIconType} style={styles.icon} />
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
              styles.text,
              !editable && styles.shortened,
              !!prefixIconType && styles.afterIcon,
              !!sign && styles.beforeSign,
            ]}
          />
          {sign && <View style={styles.sign}>{sign}</View>}
        </Animated.View>
        <ErrorText hasError message={error} />
      </PressArea>
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  box: { height: 48, borderWidth: 1, borderRadius: 12, backgroundColor: COLORS.whiteColor },
  text: {
    flex: 1,
    paddingHorizontal: 16,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
  },
  icon: { position: 'absolute', top: 11, left: 12 },
  afterIcon: { paddingLeft: 44 },
  sign: { position: 'absolute', top: 13, right: 12 },
  beforeSign: { paddingRight: 40 },
  fixed: { backgroundColor: '#F1F4FA' },
  // In a browser dots show that there is more than the field holds.
  shortened: { textOverflow: 'ellipsis' } as object,
  wrong: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
});
