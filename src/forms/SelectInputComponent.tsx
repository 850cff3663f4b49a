import { TextComponent } from '@/ui/TextComponent';
import { SelectValueModal } from './SelectValueModal';
import { FloatingBox, valueText } from './shared/FloatingBox';
import { SelectEnd } from './shared/SelectEnd';
import { type SelectFieldProps, useSelectField } from './shared/useSelectField';

type SelectInputComponentProps = SelectFieldProps & {
  inputV2?: boolean;
  prefixIconType?: string;
  noDropDownArrow?: boolean;
};

export function SelectInputComponent({
  inputV2,
  prefixIconType,
  noDropDownArrow,
  ...field
}: SelectInputComponentProps) {
  const { shown, isLoading, sheet, pressProps } = useSelectField(field);
  const { label = '', hasError, message, disabled } = field;
  return (
    <>
      <FloatingBox
        {...pressProps}
        aria-label={`${label} ${shown}`}
        label={label}
        isRaised={!!shown}
        hasError={hasError}
        message={message}
        isFlat={disabled}
        prefixIconType={prefixIconType}
        inputV2={inputV2}
        end={!disabled && !noDropDownArrow && <SelectEnd isLoading={isLoading} />}
      >
        <TextComponent numberOfLines={1} style={valueText}>
          {shown}
        </TextComponent>
      </FloatingBox>
      <SelectValueModal {...sheet} />
    </>
  );
}
