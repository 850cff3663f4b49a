import DateTimePicker from '@react-native-community/datetimepicker';
import { platformName } from './platformName';

export interface DatePickerProps {
  value: Date;
  earliest: Date;
  latest: Date;
  /** Only for the browser's input. */
  fontFamily: string;
  onChange: (date: Date) => void;
  /** Called when the picker closes by itself. The one of iOS never does. */
  onClose: () => void;
}

/** The phone's own way to pick a date: a dialog on Android, and on iOS wheels, which the caller draws in a sheet. */
export const DatePicker = ({ value, earliest, latest, onChange, onClose }: DatePickerProps) => (
  <DateTimePicker
    mode="date"
    display={platformName() === 'ios' ? 'spinner' : 'default'}
    textColor="black"
    value={value}
    minimumDate={earliest}
    maximumDate={latest}
    onValueChange={(_, date) => {
      onChange(date);
      if (platformName() === 'android') onClose();
    }}
    onDismiss={onClose}
  />
);
