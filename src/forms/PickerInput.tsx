import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { COLORS } from '@/theme/theme';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { ErrorText } from './ErrorText';
import { BlendingText, useBlend } from './shared/useBlend';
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
  const tellBlur = useEffectEvent(() => handleBlur?.());
  useEffect(() => tellBlur(), [value]);

  const blend = useBlend(!!value);
  const color = blend(COLORS.primaryText, COLORS.greyText);

  return (
    <WithMessage message={error} style={styles.field}>
      <BlendingText variant="DMSansMedium14" style={{ color }}>
        {placeHolderName}
      </BlendingText>
      <Animated.View
        style={[
          styles.box,
          { borderColor: blend(COLORS.secondGreyBorder, COLORS.greyBorderColor) },
          !!error && styles.wrong,
        ]}
      >
        <AnswerButton
          aria-label={value ? `${placeHolderName}: ${value}` : placeHolderName}
          aria-haspopup="dialog"
          onPress={onChangeText}
          style={styles.button}
        >
          <BlendingText
            variant="DMSansMedium14"
            numberOfLines={1}
            style={[styles.value, { color: value ? color : '#6A7690' }]}
          >
            {value || placeHolderName}
          </BlendingText>
          <SvgImage source={{ uri: chevronDown() }} style={styles.icon} />
        </AnswerButton>
      </Animated.View>
      <ErrorText hasError message={error} />
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  box: { height: 48, borderWidth: 1, borderRadius: 12, backgroundColor: COLORS.whiteColor },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  wrong: { borderColor: COLORS.errorBorderColor, backgroundColor: COLORS.inputErrorBackground },
  value: { flex: 1 },
  icon: { width: 20, height: 20 },
});
