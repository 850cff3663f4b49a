import { StyleSheet } from 'react-native';
import { DatePickerModal } from './DatePickerModal';
import { NewmanualInputOb } from './NewmanualInputOb';
import { CaptionCard } from './shared/CaptionCard';
import type { InputProps } from './shared/input';
import { useDateField } from './shared/useDateField';

/** A date under a caption. */
export function NewPolicyDatePicker({ fieldName, ...field }: InputProps & { fieldName?: string }) {
  const { shown, open, picker } = useDateField(field, false);
  const { label, hasError, message, disabled } = field;
  return (
    <CaptionCard caption={fieldName} style={!disabled && styles.card}>
      {!disabled && (
        <NewmanualInputOb
          aria-label={fieldName}
          value={shown}
          placeHolderName={label}
          error={hasError}
          message={message}
          handleBlur={open}
        />
      )}
      <DatePickerModal {...picker} />
    </CaptionCard>
  );
}

// The box has its own space below.
const styles = StyleSheet.create({ card: { paddingBottom: 0 } });
