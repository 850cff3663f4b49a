import dayjs from 'dayjs';

/** The start of a call in this form; nothing when none is known. */
export function callTime(start: string | null | undefined, form: string) {
  const time = dayjs(start ?? Number.NaN);
  return time.isValid() ? time.format(form) : '';
}

/** "12 Jan, 9 am", and "12 Jan, 9:30 am". */
export const shortCallTime = (start: string | null | undefined) =>
  callTime(start, dayjs(start ?? undefined).minute() ? 'DD MMM[,] h:mm a' : 'DD MMM[,] h a');
