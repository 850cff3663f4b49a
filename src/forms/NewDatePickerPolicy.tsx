import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '@/theme/theme';
import { TextComponent } from '@/ui/TextComponent';
import { DatePickerModal } from './DatePickerModal';
import { ErrorText } from './ErrorText';
import { DateBox } from './shared/DateBox';
import type { InputProps } from './shared/input';
import { useDateField } from './shared/useDateField';

/** The date of the view and edit forms. */
export function NewDatePickerPolicy({ subLabel, ...field }: InputProps & { subLabel?: string }) {
  const { shown, open, picker } = useDateField(field, true);
  const { label, hasError, message, disabled } = field;
  const caption = subLabel || 'Date of birth';

  if (disabled) {
    return (
      <View style={hasError && styles.error}>
        <TextComponent style={[styles.caption, styles.flatCaption]}>{label}</TextComponent>
        <TextComponent style={styles.value}>{shown}</TextComponent>
      </View>
    );
  }
  return (
    <View>
      <TextComponent style={styles.caption}>{caption}</TextComponent>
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
    </View>
  );
}

const styles = StyleSheet.create({
  caption: {
    marginBottom: 8,
    color: '#070C1A',
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 12,
    lineHeight: 16,
  },
  flatCaption: { marginBottom: 0, color: '#9096A6' },
  value: {
    paddingVertical: 4,
    color: COLORS.primaryText,
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    lineHeight: 18,
    textTransform: 'capitalize',
  },
  error: { backgroundColor: COLORS.inputErrorBackground },
  box: { borderRadius: 8 },
});
