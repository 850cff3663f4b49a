import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

const form = 'DD/MM/YYYY';

/** The day so many days from today, as the app reads dates. */
export const day = (fromToday: number) => dayjs().add(fromToday, 'day').format(form);

/** Whole days from today until that day, negative for the past; undefined when it is no date. */
export function daysUntil(text: unknown) {
  const date = dayjs(String(text ?? ''), form, true);
  return date.isValid() ? date.diff(dayjs().startOf('day'), 'day') : undefined;
}

export const isDay = (text: unknown) => daysUntil(text) !== undefined;
