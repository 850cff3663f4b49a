import dayjs from 'dayjs';
import type { PaymentStatusRecord } from '@/api/types/payments';

export type Fact = [title: string, value: string | undefined];

/** What a receipt tells of the bill. */
export const billFacts = (payment: Partial<PaymentStatusRecord>): Fact[] => [
  ['Bill date', payment.billDate],
  ['Due date', payment.dueDate],
  ['Bill number', payment.billNumber],
  ['Bill period', payment.billPeriod],
  ['Account holder', payment.accountHolder],
  ['Consumer number', payment.consumerNumber],
];

/** "March 05 2025, 04:07 PM" */
export const paymentTime = (time: string | undefined) => (time ? dayjs(time).format('MMMM DD YYYY, hh:mm A') : '');
