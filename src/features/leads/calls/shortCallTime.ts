import dayjs from 'dayjs';

/** "12 Jan, 9 am", and "12 Jan, 9:30 am"; nothing when no start is known. */
export function shortCallTime(start: string | null | undefined) {
  const time = dayjs(start ?? Number.NaN);
  if (!time.isValid()) return '';
  return time.format(time.minute() ? 'DD MMM[,] h:mm a' : 'DD MMM[,] h a');
}
