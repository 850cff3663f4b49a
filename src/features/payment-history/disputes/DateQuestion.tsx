import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '@/common/clock';
import { DatePickerModal, type GivenDate } from '@/forms/DatePickerModal';
import { NewmanualInputOb } from '@/forms/NewmanualInputOb';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

interface DateQuestionProps {
  title: string;
  value: Date | undefined;
  error: string | undefined;
  onChange: (date: Date) => void;
}

/** The first or the last day of the period: a date of this year or the last. */
export function DateQuestion({ title, value, error, onChange }: DateQuestionProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [start, setStart] = useState<GivenDate>(() => ({ day: '1', month: dayjs(now()).add(1, 'day').format('MMM') }));
  return (
    <View style={styles.field}>
      <TextComponent variant="DMSansMedium14" style={styles.title}>
        {title}
      </TextComponent>
      <NewmanualInputOb
        placeHolderName={title}
        value={value && dayjs(value).format('MMMM D, YYYY')}
        error={error}
        message={error}
        handleBlur={() => setIsOpen(true)}
      />
      {isOpen && (
        <DatePickerModal
          show
          bbps
          oneYear
          isBlackTheme={false}
          calendarHeader={title}
          retainDate={start}
          setRetainDate={setStart}
          setShow={setIsOpen}
          setDatedata={() => undefined}
          onChange={(date) => onChange(new Date(date))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8, marginBottom: -16 },
  title: { color: ink.text },
});
