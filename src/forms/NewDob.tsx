import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '@/common/clock';
import { formatDate, parseDate } from '@/common/rules/dates';
import { DatePicker } from '@/platform/DatePicker';
import { platformName } from '@/platform/platformName';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { NewInputOb } from './memberFields';
import { valueText } from './shared/FloatingBox';

interface NewDobProps {
  /** "DD/MM/YYYY". */
  value: string;
  error: string | undefined;
  onChange: (dob: string) => void;
}

const FIRST = new Date(1985, 0, 1);

/** A date of birth that is picked in the phone's own way. */
export function NewDob({ value, error, onChange }: NewDobProps) {
  const [isOpen, setIsOpen] = useState(false);
  const date = parseDate(value);
  const close = () => setIsOpen(false);
  const picker = {
    value: date ?? FIRST,
    earliest: dayjs(now()).subtract(100, 'year').toDate(),
    latest: new Date(now()),
    fontFamily: valueText.fontFamily,
    onChange: (picked: Date) => onChange(formatDate(picked)),
    onClose: close,
  };
  return (
    <View>
      <NewInputOb
        value={date ? dayjs(date).format('MMMM D, YYYY') : ''}
        error={error}
        onPress={() => setIsOpen(true)}
      />
      {isOpen &&
        (platformName() === 'ios' ? (
          <WheelSheet {...picker} />
        ) : (
          <View style={styles.picker}>
            <DatePicker {...picker} />
          </View>
        ))}
    </View>
  );
}

/** The wheels of iOS choose nothing until the user confirms. */
function WheelSheet({ value, onChange, onClose, ...bounds }: Parameters<typeof DatePicker>[0]) {
  const [turned, setTurned] = useState(value);
  const confirm = () => {
    onChange(turned);
    onClose();
  };
  return (
    <BottomSheet onClose={onClose}>
      <DatePicker {...bounds} value={turned} onChange={setTurned} onClose={onClose} />
      <ThemeButton title="Confirm" variant="black" onPress={confirm} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  /** Over the value in the field. */
  picker: { position: 'absolute', top: 18, left: 44, right: 24, height: 36 },
});
