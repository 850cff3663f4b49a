import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { DatePickerModal } from './DatePickerModal';
import { ErrorText } from './ErrorText';
import { DateBox } from './shared/DateBox';
import type { InputProps } from './shared/input';
import { labelText, PolicyFormBox, valueText } from './shared/PolicyFormBox';
import { useDateField } from './shared/useDateField';
import { WithMessage } from './shared/WithMessage';

/** The date of the view and edit forms. */
export function NewDatePickerPolicy({ subLabel, ...field }: InputProps & { subLabel?: string }) {
  const { shown, open, picker } = useDateField(field, true);
  const { label, hasError, message, disabled } = field;
  const caption = subLabel || 'Date of birth';

  if (disabled) {
    return (
      <View style={hasError && styles.error}>
        <PolicyFormBox label={label} disabled inputV2>
          <TextComponent style={valueText}>{shown}</TextComponent>
        </PolicyFormBox>
      </View>
    );
  }
  return (
    <WithMessage hasError={hasError} message={message}>
      <TextComponent style={labelText}>{caption}</TextComponent>
      <DateBox
        label={caption}
        value={shown}
        hasError={hasError}
        touchedColor="#2B3343"
        style={styles.box}
        onPress={open}
      />
      <ErrorText hasError={hasError} message={message} />
      <DatePickerModal {...picker} />
    </WithMessage>
  );
}

const styles = StyleSheet.create({
  error: { backgroundColor: COLORS.inputErrorBackground },
  box: { borderRadius: 8 },
});
