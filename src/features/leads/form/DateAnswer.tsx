/*
 * Shows the stored date in a box and, on a press, mounts a date picker that starts at that date.
 * The stored text is parsed only to place the picker; the box shows the text itself, and a picked
 * date goes straight to `onChange`. Whether the picker is open is the only state here.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { parseDate } from '@/common/rules/dates';
import { isBlank } from '@/common/rules/field';
import { DatePickerModal } from '@/forms/DatePickerModal';
import { ink } from '@/theme/ink';
import { calendar } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AnswerBox } from './AnswerBox';
import type { InputProps } from './input';

/** Where the wheels stand while there is no date. */
const FIRST = new Date(2024, 0, 1);

/** A date as "DD/MM/YYYY". */
export function DateAnswer({ field, value, hasError, placeholder, onChange }: InputProps) {
  const { fieldName, name, readonly } = field;
  const [isOpen, setIsOpen] = useState(false);
  // The picker takes its start as three texts, so the date is formatted and cut at the spaces: 5
  // March 2024 gives '5', 'Mar' and '2024'. When `parseDate` gives null or undefined, `FIRST`
  // steps in with '1', 'Jan' and '2024'. That start is not an answer; the question stays blank
  // until the picker reports a date.
  const [day, month, year] = dayjs(parseDate(String(value ?? '')) ?? FIRST)
    .format('D MMM YYYY')
    .split(' ');
  return (
    <>
      <AnswerBox
        hasError={hasError}
        isActive={isOpen}
        label={isBlank(value) ? placeholder : `${name}: ${value}`}
        disabled={readonly}
        onPress={() => setIsOpen(true)}
      >
        <TextComponent variant="DMSansMedium14" style={[styles.text, isBlank(value) && styles.placeholder]}>
          {isBlank(value) ? placeholder : String(value)}
        </TextComponent>
        <SvgImage source={{ uri: calendar() }} style={styles.icon} />
      </AnswerBox>
      {isOpen && (
        <DatePickerModal
          show
          century
          isBlackTheme={false}
          retainDate={{ day, month, year }}
          setShow={setIsOpen}
          setRetainDate={() => undefined}
          setDatedata={() => undefined}
          onChange={(date) => onChange({ name: fieldName, value: date })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, color: ink.text },
  placeholder: { color: '#8D9AB2' },
  icon: { width: 20, height: 20 },
});
