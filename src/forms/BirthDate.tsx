import type { ComponentType } from 'react';
import { DatePickerModal } from './DatePickerModal';
import type { MemberDateProps } from './memberFields';
import { useDateField } from './shared/useDateField';

interface BirthDateProps {
  /** One of the two looks. */
  Field: ComponentType<MemberDateProps>;
  /** "DD/MM/YYYY". */
  value: string;
  /** How the field shows it, where that is not the same. */
  shown?: string;
  error?: string;
  onChange: (dob: string) => void;
}

const FIRST = { day: '1', month: 'Jan', year: 1985 };

/** A date of birth with its wheels, which open at the date given. */
export function BirthDate({ Field, value, shown = value, error, onChange }: BirthDateProps) {
  const { open, picker } = useDateField({ value, onChange: (change) => onChange(change.value) }, true);
  return (
    <>
      <Field value={shown} error={error} onPress={open} />
      <DatePickerModal
        {...picker}
        century={false}
        calendarHeader="Date of birth"
        retainDate={value ? picker.retainDate : FIRST}
      />
    </>
  );
}
