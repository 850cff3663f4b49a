import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorText } from './ErrorText';
import { BareInput } from './shared/BareInput';
import { CaptionCard } from './shared/CaptionCard';
import { Choice } from './shared/Choice';
import { cardBox, FOCUS, PLACEHOLDER } from './shared/cardBox';
import type { InputProps } from './shared/input';

const OTHER = 'Other';
/** Under these captions "Other" opens a box for an amount of one's own. */
const WITH_AMOUNT = ['Sum insured (₹)', 'Sum Assured (₹)', 'Policy term'];

/** A few preset values as chips. */
export function SelectBoxField({ fieldName, ...field }: InputProps & { fieldName?: string }) {
  const { name = '', value, onChange, validations } = field;
  const chips = validations?.option ?? [];
  const hasAmount = WITH_AMOUNT.includes(fieldName ?? '');
  const [isOther, setIsOther] = useState(false);
  const [lastValue, setLastValue] = useState(value);

  // The value may also come from elsewhere, such as a look-up of the policy.
  if (value !== lastValue) {
    setLastValue(value);
    if (hasAmount && value !== OTHER) setIsOther(!chips.some((chip) => chip.value === value));
  }

  return (
    <CaptionCard caption={fieldName}>
      <View style={styles.chips} role="radiogroup" aria-label={fieldName}>
        {chips.map((chip) => {
          const isChosen = chip.value === value;
          const isMarked = isChosen || (isOther && chip.value === OTHER);
          return (
            <Choice
              key={chip.value}
              role="radio"
              isChosen={isMarked}
              aria-label={chip.label}
              style={[styles.chip, isMarked && styles.marked]}
              onPress={() => {
                setIsOther(hasAmount && chip.value === OTHER);
                onChange?.({ name, value: chip.value as string });
              }}
            >
              <TextComponent variant="PoppinSemiBold12" style={{ color: isChosen ? BLUE : '#2A3140' }}>
                {chip.label}
              </TextComponent>
            </Choice>
          );
        })}
      </View>
      {isOther && <AmountBox {...field} value={value === OTHER ? '' : value} />}
    </CaptionCard>
  );
}

function AmountBox({
  name = '',
  value,
  label,
  onChange,
  hasError,
  message,
  disabled,
  readonly,
  validations,
}: InputProps) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View>
      <Pressable
        style={[
          cardBox.box,
          isFocused && { borderColor: FOCUS },
          hasError && cardBox.error,
          disabled && cardBox.disabled,
        ]}
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
      >
        <BareInput
          ref={input}
          style={[cardBox.text, cardBox.input]}
          aria-label={label}
          value={String(value ?? '')}
          placeholder={label}
          placeholderTextColor={PLACEHOLDER}
          editable={!disabled && !readonly}
          keyboardType="numeric"
          maxLength={validations?.maxLength}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onChangeText={(text) => onChange?.({ name, value: inputValidator('number', text, undefined, validations) })}
        />
      </Pressable>
      <ErrorText hasError={hasError} message={message} />
    </View>
  );
}

const BLUE = 'rgba(64, 112, 255, 1)';
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 19,
    borderColor: '#C5D2EB',
    backgroundColor: COLORS.whiteColor,
  },
  marked: { borderColor: BLUE, backgroundColor: 'rgba(242, 245, 255, 1)' },
});
