import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { numberPlateLogo } from '@/assets/leads/pictures';
import { inputValidator } from '@/common/rules/formatting';
import { BareInput } from '@/forms/shared/BareInput';
import { MessageText, WithMessage } from '@/forms/shared/WithMessage';
import { FONTS } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { AnswerBox } from '../form/AnswerBox';

interface PlateInputProps {
  value: string;
  /** Gets what can still become a registration number. */
  onChange: (number: string) => void;
  error: string;
  placeholder: string;
  autoFocus?: boolean;
  /** While it is empty and nobody types. */
  emptyFill?: string;
}

/** A registration number, in capitals and groups however it is typed. */
export function PlateInput({ value, onChange, error, placeholder, autoFocus, emptyFill }: PlateInputProps) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    if (autoFocus) input.current?.focus();
  }, [autoFocus]);

  const type = (text: string) =>
    onChange(inputValidator('rcNumber', text.replace(/[^A-Za-z0-9]/g, ''), 'uppercase', { before: value }));

  return (
    <WithMessage message={error} style={styles.field}>
      <AnswerBox hasError={!!error} isActive={isFocused} fill={value || isFocused ? undefined : emptyFill}>
        <SvgImage source={{ uri: numberPlateLogo() }} style={styles.logo} />
        <BareInput
          ref={input}
          aria-label="Registration number"
          aria-invalid={!!error}
          value={value}
          placeholder={placeholder}
          placeholderTextColor="#8D9AB2"
          keyboardType="ascii-capable"
          autoCapitalize="characters"
          autoCorrect={false}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={type}
          style={styles.text}
        />
      </AnswerBox>
      {!!error && (
        <MessageText variant="DMSansMedium12" role="alert" style={styles.error}>
          {error}
        </MessageText>
      )}
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  logo: { width: 32, height: 32, marginLeft: -6 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    color: '#2A3140',
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    textAlign: 'left',
  },
  error: { color: '#E72445' },
});
