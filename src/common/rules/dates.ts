import dayjs from 'dayjs';
import { now } from '../clock';

export const DATE_FORMAT = 'DD/MM/YYYY';

/** Local midnight of a date written "DD/MM/YYYY"; nothing when there is no such day. */
export function parseDate(text: string | null | undefined) {
  const [, day, month, year] = (/^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(text ?? '') ?? []).map(Number);
  if (!day || !month || year === undefined) return undefined;
  const date = new Date(year, month - 1, day);
  return date.getDate() === day && date.getMonth() === month - 1 && date.getFullYear() === year ? date : undefined;
}

/** The age in whole years; nothing when there is no such day. */
export function ageOf(birth: string | null | undefined) {
  const date = parseDate(birth);
  return date && dayjs(now()).diff(date, 'year');
}

export const formatDate = (date: Date | number) => dayjs(date).format(DATE_FORMAT);

export const today = () => formatDate(now());

/** "05 March 2025 at 4:30 pm", for a call; a text that isn't a date stays as it is. */
export function callTime(start: string | undefined) {
  const time = dayjs(start ?? '');
  return time.isValid() ? time.format('DD MMMM YYYY [at] h:mm a') : (start ?? '');
}
