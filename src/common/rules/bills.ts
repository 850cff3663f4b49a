import dayjs from 'dayjs';
import { now } from '../clock';
import type { DueBill } from '../records/payments';
import { amountText } from './amounts';

/** "₹ 1,23,456" or "₹ 1,240.50": exactly what will be taken. */
export function billAmount(amount: number | null | undefined) {
  const [rupees, paise] = (amount ?? 0).toFixed(2).split('.');
  return `₹ ${amountText(Number(rupees))}${paise === '00' ? '' : `.${paise}`}`;
}

/** The days until a bill is due, from today on, however long ago it was loaded. */
export const daysLeft = ({ dueInDays, dueOn }: DueBill) =>
  dueOn === undefined ? dueInDays : dayjs(dueOn).diff(dayjs(now()).startOf('day'), 'day');

/** "Due in 3 days (05 Jan 2027)"; what is overdue has its day in the past, and says so with its sign. */
export const dueLine = (days: number) => `Due in ${days} days (${dayjs(now()).add(days, 'day').format('DD MMM YYYY')})`;
