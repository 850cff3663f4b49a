import { type KeyboardTypeOptions, Pressable } from 'react-native';
import { COLORS } from '@/theme/theme';
import { ErrorText } from './ErrorText';
import { BareInput } from './shared/BareInput';
import { CaptionCard } from './shared/CaptionCard';
import { cardBox, FOCUS, PLACEHOLDER } from './shared/cardBox';
import { type TextFieldProps, useTextField } from './shared/useTextField';

type TextInputComponentNewProps = TextFieldProps & {
  fieldName?: string;
  multiline?: boolean;
  numberOfLines?: number;
  keyboardType?: KeyboardTypeOptions;
};

export function TextInputComponentNew({
  fieldName,
  multiline,
  numberOfLines,
  keyboardType = 'default',
  ...field
}: TextInputComponentNewProps) {
  const { input, inputProps, isFocused, focus } = useTextField(field);
  const { label, hasError, message, disabled } = field;
  const isLit = isFocused && !hasError;
  return (
    <CaptionCard caption={fieldName} captionColor={isLit ? FOCUS : COLORS.primaryText}>
      <Pressable
        style={[cardBox.box, isLit && { borderColor: FOCUS }, hasError && cardBox.error, disabled && cardBox.disabled]}
        accessible={false}
        tabIndex={-1}
        onPress={focus}
      >
        <BareInput
          {...inputProps}
          ref={input}
          style={[cardBox.text, cardBox.input]}
          aria-label={fieldName || label}
          placeholder={label}
          placeholderTextColor={PLACEHOLDER}
          multiline={multiline}
          numberOfLines={numberOfLines}
          keyboardType={keyboardType}
        />
      </Pressable>
      <ErrorText hasError={hasError} message={message} />
    </CaptionCard>
  );
}
