import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { CaptionCard } from './shared/CaptionCard';
import { CardInput } from './shared/CardInput';
import { Choice } from './shared/Choice';
import type { InputProps } from './shared/input';
import { useTextField } from './shared/useTextField';

const OTHER = 'Other';
/** Under these captions "Other" opens a box in which the user types an amount. */
const WITH_AMOUNT = ['Sum insured (₹)', 'Sum Assured (₹)', 'Policy term'];

/** A few preset values as chips. */
export function SelectBoxField({ fieldName, ...field }: InputProps & { fieldName?: string }) {
  const { name = '', value, onChange, validations } = field;
  const chips = validations?.option ?? [];
  const hasAmount = WITH_AMOUNT.includes(fieldName ?? '');
  const isChip = chips.some((chip) => chip.value === value);
  const [isOther, setIsOther] = useState(hasAmount && !!value && (value === OTHER || !isChip));
  const [lastValue, setLastValue] = useState(value);

  // A look-up of the policy may change the value too.
  if (value !== lastValue) {
    setLastValue(value);
    if (hasAmount && value !== OTHER) setIsOther(!!value && !isChip);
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
              hitSlop={5}
              style={[styles.chip, isMarked && styles.marked]}
              onPress={() => {
                // A second tap on "Other" would delete the typed amount.
                if (isOther && chip.value === OTHER) return;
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
      {isOther && (
        <AmountBox
          {...field}
          value={value === OTHER ? '' : value}
          onChange={(change) => {
            // The box stays open while the user empties it to type another amount.
            setLastValue(change.value);
            onChange?.(change);
          }}
        />
      )}
    </CaptionCard>
  );
}

function AmountBox(props: InputProps) {
  const { label, hasError, message, disabled } = props;
  const field = useTextField({ ...props, inputType: 'number' });
  return (
    <CardInput
      field={field}
      label={label}
      hasError={hasError}
      message={message}
      disabled={disabled}
      keyboardType="numeric"
    />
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
