import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native';
import { inputFormatter, inputValidator } from '@/common/rules/formatting';
import { BareInput } from '@/forms/shared/BareInput';
import { keepCaret } from '@/forms/shared/keepCaret';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { TextComponent } from '@/ui/TextComponent';

interface AnswerBoxProps extends Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'autoCapitalize'> {
  label: string;
  value: string;
  onChange: (text: string) => void;
  /** In front of what is typed. */
  prefix?: string;
  /** What the number counts. */
  unit?: string;
}

/** The large box in which a step's answer is typed. */
export function AnswerBox({ label, value, onChange, prefix, unit, ...input }: AnswerBoxProps) {
  const field = useRef<TextInputInstance>(null);
  return (
    <PressArea onPress={() => field.current?.focus()} style={styles.box}>
      <View style={styles.line}>
        {prefix && <TextComponent style={styles.answer}>{prefix}</TextComponent>}
        <BareInput
          {...input}
          ref={field}
          aria-label={label}
          value={value}
          placeholderTextColor="#98A2B3"
          onChangeText={(text) => {
            keepCaret(field.current);
            onChange(text);
          }}
          style={[styles.answer, styles.input]}
        />
      </View>
      {!!unit && (
        <TextComponent variant="DMSansMedium14" style={styles.unit}>
          {unit}
        </TextComponent>
      )}
    </PressArea>
  );
}

const scaleOf = (rupees: number) => {
  if (rupees >= 10_000_000) return 'Crore';
  if (rupees >= 100_000) return 'Lakh';
  return rupees >= 1_000 ? 'Thousand' : undefined;
};

interface AmountBoxProps extends Pick<AnswerBoxProps, 'label' | 'value' | 'onChange'> {
  mostDigits: number;
}

/** Whole rupees, grouped while they are typed; the value has no commas. */
export const AmountBox = ({ value, onChange, mostDigits, ...box }: AmountBoxProps) => (
  <AnswerBox
    {...box}
    prefix="₹"
    placeholder="00,000"
    keyboardType="numeric"
    value={inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value }, 'display')}
    unit={scaleOf(Number(value))}
    onChange={(text) =>
      onChange(
        inputValidator('number', text, undefined, { allowedDecimal: false, maxLength: mostDigits, before: value }),
      )
    }
  />
);

const styles = StyleSheet.create({
  box: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.brand,
    borderRadius: 12,
    backgroundColor: '#F5F6FA',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  answer: { color: ink.text, fontFamily: FONTS.dmSansRegular, fontSize: 32 },
  input: { flex: 1 },
  unit: { alignSelf: 'flex-end', minHeight: 20, color: ink.muted },
});
