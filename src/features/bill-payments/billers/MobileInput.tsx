import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { inputValidator } from '@/common/rules/formatting';
import { BareInput } from '@/forms/shared/BareInput';
import { ink } from '@/theme/ink';
import { COLORS, FONTS } from '@/theme/theme';
import { PressArea } from '@/ui/PressArea';
import { TextComponent } from '@/ui/TextComponent';

interface MobileInputProps {
  placeHolderName: string;
  value: string;
  onChangeText: (number: string) => void;
}

/** The ten digits of a mobile number, after the country's code. */
export function MobileInput({ placeHolderName, value, onChangeText }: MobileInputProps) {
  const field = useRef<TextInputInstance>(null);
  return (
    <PressArea onPress={() => field.current?.focus()} style={[styles.box, !!value && styles.filled]}>
      <TextComponent variant="DMSansMedium12" style={styles.label}>
        {placeHolderName}
      </TextComponent>
      <View style={styles.row}>
        <TextComponent variant="DMSansMedium14" style={styles.text}>
          +91 |
        </TextComponent>
        <BareInput
          ref={field}
          aria-label={placeHolderName}
          value={value}
          keyboardType="numeric"
          onChangeText={(text) =>
            onChangeText(
              inputValidator('number', text, undefined, { allowedDecimal: false, maxLength: 10, before: value }),
            )
          }
          style={styles.field}
        />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: COLORS.greyColor,
    borderRadius: 32,
    backgroundColor: ink.onDark,
  },
  filled: { borderColor: COLORS.primaryColor },
  label: { color: ink.muted },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { color: ink.text },
  field: { flex: 1, color: ink.text, fontFamily: FONTS.plusJakartaSansMedium, fontSize: 14 },
});
