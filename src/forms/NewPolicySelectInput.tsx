import { StyleSheet } from 'react-native';
import { TextComponent } from '@/ui/TextComponent';
import { SelectValueModal } from './SelectValueModal';
import { PolicyFormBox, type PolicyFormLook, valueText } from './shared/PolicyFormBox';
import { SelectEnd } from './shared/SelectEnd';
import { type SelectFieldProps, useSelectField } from './shared/useSelectField';

type NewPolicySelectInputProps = SelectFieldProps & PolicyFormLook & { noDropDownArrow?: boolean };

export function NewPolicySelectInput({
  noDropDownArrow,
  inputV2,
  prefixIconType,
  ...field
}: NewPolicySelectInputProps) {
  const { shown, isLoading, sheet, pressProps } = useSelectField(field);
  const { label = '', disabled } = field;
  return (
    <>
      <PolicyFormBox
        {...field}
        role={pressProps.role}
        onPress={pressProps.onPress}
        aria-label={`${label} ${shown}`}
        inputV2={inputV2}
        prefixIconType={prefixIconType}
        isOneLine
      >
        <TextComponent numberOfLines={disabled ? undefined : 1} style={styles.text}>
          {shown}
        </TextComponent>
        {!disabled && !noDropDownArrow && <SelectEnd isLoading={isLoading} />}
      </PolicyFormBox>
      <SelectValueModal {...sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...valueText, flex: 1, textTransform: 'capitalize' },
});
