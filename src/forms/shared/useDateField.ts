import { useState } from 'react';
import { parseDate } from '@/common/rules/dates';
import { type GivenDate, MONTHS } from './dateWheels';
import type { InputProps } from './input';

const startOf = (value: unknown): GivenDate => {
  const date = parseDate(typeof value === 'string' ? value : undefined);
  if (!date) return { day: '1', month: 'Jan', year: 2024 };
  return { day: String(date.getDate()), month: MONTHS[date.getMonth()], year: date.getFullYear() };
};

/** A date field's value and its picker. With `followsValue` the picker starts at each new value. */
export function useDateField({ name = '', value, onChange }: InputProps, followsValue: boolean) {
  const [isOpen, setIsOpen] = useState(false);
  const [picked, setPicked] = useState('');
  const [retainDate, setRetainDate] = useState(() => startOf(value));
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    // A form that begins anew has no date. The picker forgets the last one.
    setPicked('');
    if (followsValue && value) setRetainDate(startOf(value));
  }
  return {
    shown: String(value || picked),
    open: () => setIsOpen(true),
    picker: {
      show: isOpen,
      setShow: setIsOpen,
      setDate: setPicked,
      setDatedata: () => undefined,
      onChange: (date: string | Date) => onChange?.({ name, value: String(date) }),
      retainDate,
      setRetainDate,
      isBlackTheme: false,
      century: true,
    },
  };
}
