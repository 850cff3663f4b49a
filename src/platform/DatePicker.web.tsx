import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import type { DatePickerProps } from './DatePicker';

const textOf = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** The browser's own date input, which fills its parent and closes when it loses the focus. */
export function DatePicker({ value, earliest, latest, fontFamily, onChange, onClose }: DatePickerProps) {
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    input.current?.focus();
    try {
      input.current?.showPicker();
    } catch {
      // In a browser without a calendar, the date can be typed.
    }
  }, []);
  return (
    <input
      ref={input}
      type="date"
      aria-label="Date"
      defaultValue={textOf(value)}
      min={textOf(earliest)}
      max={textOf(latest)}
      onChange={({ target }) => {
        if (target.value && target.validity.valid) onChange(dayjs(target.value).toDate());
      }}
      onBlur={onClose}
      style={{
        width: '100%',
        height: '100%',
        padding: 0,
        border: 0,
        outline: 0,
        fontFamily,
        fontSize: 16,
        background: '#FFF',
      }}
    />
  );
}
