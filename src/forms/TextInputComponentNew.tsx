import type { KeyboardTypeOptions } from 'react-native';
import { COLORS } from '@/theme/theme';
import { CaptionCard } from './shared/CaptionCard';
import { CardInput } from './shared/CardInput';
import { FOCUS } from './shared/cardBox';
import { type TextFieldProps, useTextField } from './shared/useTextField';

type TextInputComponentNewProps = TextFieldProps & {
  fieldName?: string;
  prefixIconType?: string;
  multiline?: boolean;
  numberOfLines?: number;
  keyboardType?: KeyboardTypeOptions;
  autoFocus?: boolean;
};

export function TextInputComponentNew({
  fieldName,
  prefixIconType,
  multiline,
  numberOfLines,
  keyboardType = 'default',
  autoFocus,
  ...props
}: TextInputComponentNewProps) {
  const field = useTextField(props);
  const { label, hasError, message, disabled } = props;
  return (
    <CaptionCard caption={fieldName} captionColor={field.isFocused && !hasError ? FOCUS : COLORS.primaryText}>
      <CardInput
        field={field}
        label={label}
        hasError={hasError}
        message={message}
        disabled={disabled}
        aria-label={fieldName || label}
        prefixIconType={prefixIconType}
        multiline={multiline}
        numberOfLines={numberOfLines}
        keyboardType={keyboardType}
        autoFocus={autoFocus}
      />
    </CaptionCard>
  );
}
