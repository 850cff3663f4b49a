import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { parseDate, today } from '@/common/rules/dates';
import { calendar } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { DatePickerModal } from './DatePickerModal';
import { FloatingBox, valueText } from './shared/FloatingBox';
import type { InputProps } from './shared/input';
import { useDateField } from './shared/useDateField';

/** A date field that shows the date in words. The form checks it. */
export function DateInputComponent(field: InputProps) {
  const { value, label = '', hasError, message, disabled, readonly } = field;
  const { open, picker } = useDateField({ ...field, value: value || today() }, true);
  const date = parseDate(String(value ?? ''));
  const shown = date ? dayjs(date).format('MMMM D, YYYY') : String(value ?? '');
  return (
    <>
      <FloatingBox
        role="button"
        aria-label={`${label} ${shown}`}
        label={label}
        isRaised={!!shown}
        hasError={hasError}
        message={message}
        isFlat={disabled}
        disabled={disabled || readonly}
        onPress={open}
        end={!disabled && <SvgImage source={{ uri: calendar() }} style={styles.icon} />}
      >
        <TextComponent numberOfLines={1} style={valueText}>
          {shown}
        </TextComponent>
      </FloatingBox>
      <DatePickerModal {...picker} />
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
