import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { BareInput } from './shared/BareInput';
import { FloatingBox, valueText } from './shared/FloatingBox';
import { type TextFieldProps, useTextField } from './shared/useTextField';

type TextInputComponentProps = TextFieldProps & {
  multiline?: boolean;
  numberOfLines?: number;
  prefixIconType?: string;
  /** Keeps its own height instead of filling its parent. */
  inputV2?: boolean;
  /** The label glides up. Otherwise it jumps. */
  glides?: boolean;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
};

export function TextInputComponent({
  multiline,
  numberOfLines,
  prefixIconType,
  inputV2,
  glides,
  style,
  ...field
}: TextInputComponentProps) {
  const { input, inputProps, isFocused, focus } = useTextField(field);
  const { label, hasError, message, disabled, inputType } = field;
  return (
    <FloatingBox
      label={label}
      isRaised={isFocused || !!inputProps.value}
      glides={glides}
      isFocused={isFocused}
      hasError={hasError}
      message={message}
      isFlat={disabled}
      prefixIconType={prefixIconType}
      inputV2={inputV2}
      accessible={false}
      tabIndex={-1}
      onPress={focus}
    >
      <BareInput
        {...inputProps}
        ref={input}
        style={[styles.text, style]}
        aria-label={label}
        multiline={multiline}
        numberOfLines={numberOfLines}
        keyboardType={inputType === 'number' ? 'number-pad' : 'default'}
      />
    </FloatingBox>
  );
}

const styles = StyleSheet.create({
  text: { ...valueText, height: '100%' },
});
