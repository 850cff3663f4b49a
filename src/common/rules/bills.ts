import dayjs from 'dayjs';
import type { DueBill, PaymentStatusRecord, UpcomingPayments } from '../records/payments';
import { amountText } from './amounts';

/** "₹ 1,23,456" or "₹ 1,240.50": never rounded, as this sum will be paid. */
export function billAmount(amount: number | string | null | undefined) {
  const [rupees, paise] = (Number(amount) || 0).toFixed(2).split('.');
  return `₹ ${amountText(Number(rupees))}${paise === '00' ? '' : `.${paise}`}`;
}

/** The bills of all groups, one group after the other. */
export const billsIn = (groups: UpcomingPayments['payments']) => groups?.flatMap(({ bills }) => bills ?? []) ?? [];

/**
 * Names a bill by its biller and number, because each list and each fetch may give it another id. The number is the same
 * however it was typed.
 */
export const billName = ({ heading, subHeading, upcomingPaymentsId }: Partial<DueBill>) =>
  [heading, subHeading || upcomingPaymentsId].join().replace(/\s/g, '').toLowerCase();

/** The days until a bill is due, however long ago it was loaded. `today` comes from `useToday`. */
export function daysLeft({ dueInDays, dueOn }: DueBill, today: number) {
  if (dueOn !== undefined) return dayjs(dueOn).diff(today, 'day');
  return dueInDays == null ? undefined : Number(dueInDays);
}

/** "Due in 3 days (05 Jan 2027)"; overdue: "Due in -3 days (30 Dec 2026)". Without a number, nothing. */
export const dueLine = (days: number | undefined, today: number) =>
  Number.isInteger(days) ? `Due in ${days} days (${dayjs(today).add(days!, 'day').format('DD MMM YYYY')})` : '';

/** For a payment that has ended: the money was never taken, or is back. */
export const isUnpaid = ({ paymentStatus }: PaymentStatusRecord) =>
  paymentStatus === 'Failed' || paymentStatus === 'Refunded';
