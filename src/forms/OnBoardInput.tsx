import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS, FONTS, SIZES } from '@/theme/theme';
import { warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { BareInput } from './shared/BareInput';
import { AnswerButton, MessageText, WithMessage } from './shared/WithMessage';

type OnBoardInputProps = Pick<TextInputProps, 'autoComplete' | 'autoCapitalize' | 'inputMode'> & {
  value: string;
  placeHolderName: string;
  /** A picture, 20 by 20. */
  inputTypeIcon: string;
  onChangeText?: (text: string) => void;
  /** The value is chosen elsewhere: a tap calls `handleBlur`, and nothing can be typed. */
  dobStatus?: boolean;
  handleBlur?: () => void;
  error?: string;
  /** False gives a white box with a small label in it. */
  isBlackTheme?: boolean;
  subLabel?: string;
};

/** A field of the sign-up form, with its message. */
export function OnBoardInput({
  value,
  placeHolderName,
  inputTypeIcon,
  onChangeText,
  dobStatus = false,
  handleBlur,
  error,
  isBlackTheme = true,
  subLabel = 'Date of birth',
  ...typing
}: OnBoardInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  const hasPlaceholder = !value && (dobStatus || !isFocused);

  return (
    <WithMessage message={error} style={styles.field}>
      <AnswerButton
        activeOpacity={1}
        role={dobStatus ? 'button' : 'none'}
        aria-label={dobStatus ? [placeHolderName, value].filter(Boolean).join(', ') : undefined}
        // Keyboards and screen readers reach the field inside.
        accessible={dobStatus}
        focusable={dobStatus}
        tabIndex={dobStatus ? 0 : -1}
        onPress={() => (dobStatus ? handleBlur?.() : input.current?.focus())}
        style={[
          styles.box,
          !isBlackTheme && styles.light,
          !!error && styles.invalid,
          !!error && !isBlackTheme && styles.pale,
        ]}
      >
        <SvgImage source={{ uri: inputTypeIcon }} style={styles.icon} />
        <View style={styles.text}>
          {!isBlackTheme && (
            <TextComponent variant="DMSansMedium10" style={styles.label}>
              {subLabel}
            </TextComponent>
          )}
          {hasPlaceholder && (
            <TextComponent variant="DMSansRegular14_1" aria-hidden style={styles.placeholder}>
              {placeHolderName}
            </TextComponent>
          )}
          {dobStatus ? (
            <TextComponent style={styles.value}>{value}</TextComponent>
          ) : (
            <BareInput
              {...typing}
              ref={input}
              aria-label={placeHolderName}
              aria-invalid={!!error}
              value={value}
              onChangeText={onChangeText}
              onFocus={() => setIsFocused(true)}
              onBlur={() => setIsFocused(false)}
              style={[styles.value, styles.input]}
            />
          )}
        </View>
      </AnswerButton>
      {!!error && (
        <View style={styles.error}>
          <SvgImage source={{ uri: warning(ink.danger) }} style={styles.errorIcon} />
          <MessageText role="alert" style={styles.errorText}>
            {error}
          </MessageText>
        </View>
      )}
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { width: SIZES.width - 32, marginBottom: 16 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: '#F3F4F9',
  },
  light: { backgroundColor: '#FFF' },
  pale: { backgroundColor: '#FEF6F6' },
  invalid: { borderColor: COLORS.errorBorderColor },
  icon: { width: 20, height: 20 },
  text: { flex: 1, justifyContent: 'center', height: '100%', marginLeft: 12 },
  placeholder: { position: 'absolute', color: ink.muted, pointerEvents: 'none' },
  label: { position: 'absolute', top: 8, color: ink.muted },
  value: { fontFamily: FONTS.plusJakartaSansMedium, fontSize: 14, color: ink.text },
  input: { height: '100%' },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 },
  errorIcon: { width: 16, height: 16 },
  errorText: { flex: 1, fontFamily: FONTS.plusJakartaSansSemiBold, fontSize: 14, color: ink.danger },
});
