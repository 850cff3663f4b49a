import { StyleSheet, type TextStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { BareInput } from './shared/BareInput';
import { PolicyFormBox, type PolicyFormLook, valueText } from './shared/PolicyFormBox';
import { type TextFieldProps, useTextField } from './shared/useTextField';

type NewPolicyTextInputProps = TextFieldProps & PolicyFormLook;

export function NewPolicyTextInput({ inputV2, prefixIconType, ...field }: NewPolicyTextInputProps) {
  const { input, inputProps, isFocused, focus } = useTextField(field);
  const { label, hasError, disabled, inputType } = field;
  const focusColor = hasError ? ink.danger : COLORS.primaryText;
  return (
    <PolicyFormBox
      {...field}
      inputV2={inputV2}
      prefixIconType={prefixIconType}
      borderColor={isFocused ? focusColor : undefined}
      accessible={false}
      tabIndex={-1}
      onPress={focus}
    >
      <BareInput
        {...inputProps}
        ref={input}
        style={[styles.text, disabled && styles.plain, growing]}
        aria-label={label}
        multiline
        blurOnSubmit
        onSubmitEditing={leave}
        keyboardType={inputType === 'number' ? 'number-pad' : 'default'}
      />
    </PolicyFormBox>
  );
}

// In a browser the key breaks the line unless the field has a handler for it.
const leave = () => undefined;

// Phones let the box grow with its text by themselves. Browsers need this.
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  text: { ...valueText, flex: 1, minHeight: 38, paddingVertical: 10 },
  plain: { minHeight: 0, paddingVertical: 0 },
});
