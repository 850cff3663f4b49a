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

export const formatDate = (date: Date | number) => dayjs(date).format(DATE_FORMAT);

export const today = () => formatDate(now());
