import dayjs from 'dayjs';
import { now } from '../clock';
import { amountText } from './amounts';

/** "₹ 1,23,456", as cards have it. */
export const billAmount = (amount: number | null | undefined) => `₹ ${amountText(amount ?? 0)}`;

/** "Due in 3 days (05 Jan 2027)"; what is overdue has its day in the past, and says so with its sign. */
export const dueLine = (days: number) => `Due in ${days} days (${dayjs(now()).add(days, 'day').format('DD MMM YYYY')})`;
