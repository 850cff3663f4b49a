import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import type { TouchableProps } from '@/ui/Touchable';
import { ErrorText } from '../ErrorText';
import type { InputProps } from './input';
import { PrefixIcon } from './PrefixIcon';
import { AnswerButton, WithMessage } from './WithMessage';

export interface PolicyFormLook {
  prefixIconType?: string;
  /** Keeps its own size instead of filling the row. */
  inputV2?: boolean;
}

type PolicyFormBoxProps = PolicyFormLook &
  Pick<InputProps, 'label' | 'hasError' | 'message' | 'disabled'> &
  Pick<TouchableProps, 'accessible' | 'tabIndex' | 'onPress' | 'role' | 'aria-label'> & {
    borderColor?: string;
    isOneLine?: boolean;
    readonly?: boolean;
    children: ReactNode;
  };

/** A label over a bordered box; while disabled, over plain text. */
export function PolicyFormBox({
  label,
  hasError,
  message,
  disabled,
  readonly,
  prefixIconType,
  inputV2,
  borderColor = hasError ? COLORS.errorBorderColor : COLORS.secondGreyBorder,
  isOneLine,
  children,
  accessible,
  tabIndex,
  onPress,
  role = 'none',
  'aria-label': ariaLabel,
}: PolicyFormBoxProps) {
  return (
    <WithMessage hasError={hasError} message={message} style={!inputV2 && styles.fill}>
      <AnswerButton
        activeOpacity={1}
        accessible={accessible}
        tabIndex={tabIndex}
        role={role}
        aria-label={ariaLabel}
        disabled={disabled || readonly}
        onPress={onPress}
      >
        <TextComponent
          numberOfLines={isOneLine ? 1 : undefined}
          style={[labelText, disabled && styles.disabledLabel, isOneLine && styles.capitals]}
        >
          {label}
        </TextComponent>
        <View style={[styles.box, isOneLine && styles.low, { borderColor }, disabled && styles.plain]}>
          <PrefixIcon type={prefixIconType} />
          {children}
        </View>
      </AnswerButton>
      <ErrorText hasError={hasError} message={message} />
    </WithMessage>
  );
}

export const labelText = {
  marginBottom: 8,
  color: ink.text,
  fontFamily: FONTS.plusJakartaSansMedium,
  fontSize: 12,
  lineHeight: 16,
} as const;

export const valueText = {
  color: COLORS.primaryText,
  fontFamily: FONTS.plusJakartaSansMedium,
  fontSize: 14,
  lineHeight: 18,
} as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  disabledLabel: { marginBottom: 0, color: '#9096A6' },
  capitals: { textTransform: 'capitalize' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  low: { height: 40 },
  plain: { height: 'auto', paddingVertical: 4, paddingHorizontal: 0, borderWidth: 0, borderRadius: 0 },
});
