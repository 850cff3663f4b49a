import type { TextInputProps } from 'react-native';
import { PressArea } from '@/ui/PressArea';
import { ErrorText } from '../ErrorText';
import { BareInput } from './BareInput';
import { cardBox, FOCUS, PLACEHOLDER } from './cardBox';
import type { InputProps } from './input';
import { PrefixIcon } from './PrefixIcon';
import type { TextField } from './useTextField';
import { WithMessage } from './WithMessage';

type CardInputProps = TextInputProps &
  Pick<InputProps, 'label' | 'hasError' | 'message' | 'disabled'> & { field: TextField; prefixIconType?: string };

/** The text field of a caption card, with its message. */
export const CardInput = ({ field, label, hasError, message, disabled, prefixIconType, ...props }: CardInputProps) => (
  <WithMessage hasError={hasError} message={message}>
    <PressArea
      style={[
        cardBox.box,
        field.isFocused && { borderColor: FOCUS },
        hasError && cardBox.error,
        disabled && cardBox.disabled,
      ]}
      onPress={field.focus}
    >
      <PrefixIcon type={prefixIconType} />
      <BareInput
        aria-label={label}
        {...props}
        {...field.inputProps}
        ref={field.input}
        style={[cardBox.text, cardBox.input]}
        placeholder={label}
        placeholderTextColor={PLACEHOLDER}
      />
    </PressArea>
    <ErrorText hasError={hasError} message={message} />
  </WithMessage>
);
