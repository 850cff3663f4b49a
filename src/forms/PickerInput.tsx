import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { COLORS } from '@/theme/theme';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { ErrorText } from './ErrorText';
import { useBlend } from './shared/useBlend';
import { AnswerButton, WithMessage } from './shared/WithMessage';

interface PickerInputProps {
  /** The label, also shown in the empty box. */
  placeHolderName: string;
  value: string | null | undefined;
  /** Called without a text when the box is pressed. Open the chooser then. */
  onChangeText: () => void;
  /** Called with every change of `value` and when the field first appears, not only after the user has left it. */
  handleBlur?: () => void;
  /** Shown as it is. Give it only after the user has tried the field. */
  error?: string;
}

/** A field that shows a chosen value. The caller holds the value, and opens and closes the chooser. */
export function Input({ placeHolderName, value, onChangeText, handleBlur, error }: PickerInputProps) {
  const callBlur = useEffectEvent(() => handleBlur?.());
  useEffect(() => callBlur(), [value]);
  const blend = useBlend(!!value);

  return (
    <WithMessage message={error} style={styles.field}>
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        {placeHolderName}
      </TextComponent>
      <Animated.View
        style={[
          styles.frame,
          { borderColor: blend(COLORS.secondGreyBorder, COLORS.greyBorderColor) },
          !!error && styles.wrong,
        ]}
      >
        <AnswerButton
          aria-label={value ? `${placeHolderName}: ${value}` : placeHolderName}
          aria-haspopup="dialog"
          onPress={onChangeText}
          style={styles.box}
        >
          <TextComponent variant="DMSansMedium14" numberOfLines={1} style={[styles.value, !value && styles.empty]}>
            {value || placeHolderName}
          </TextComponent>
          <SvgImage source={{ uri: chevronDown() }} style={styles.icon} />
        </AnswerButton>
      </Animated.View>
      <ErrorText hasError message={error} />
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  text: { color: COLORS.primaryText },
  frame: { height: 48, borderWidth: 1, borderRadius: 12, backgroundColor: COLORS.whiteColor },
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, borderRadius: 11 },
  wrong: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
  value: { flex: 1, color: COLORS.primaryText },
  empty: { color: '#6A7690' },
  icon: { width: 20, height: 20 },
});
