import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { formatDate, parseDate, today } from '@/common/rules/dates';
import { calendar } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { DatePickerModal } from './DatePickerModal';
import { FloatingBox, valueText } from './shared/FloatingBox';
import type { InputProps } from './shared/input';
import { useDateField } from './shared/useDateField';

function withinLimits(text: string, { minDate, maxDate }: InputProps['validations'] = {}) {
  const [date, earliest, latest] = [text, minDate, maxDate].map(parseDate);
  if (date && latest && date > latest) return formatDate(latest);
  return date && earliest && date < earliest ? formatDate(earliest) : text;
}

/** A date in words. */
export function DateInputComponent(field: InputProps) {
  const { value, label = '', onChange, hasError, message, disabled, readonly, validations } = field;
  const { open, picker } = useDateField(
    {
      ...field,
      value: value || today(),
      onChange: (change) => onChange?.({ ...change, value: withinLimits(change.value, validations) }),
    },
    true,
  );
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
