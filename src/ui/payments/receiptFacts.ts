import dayjs from 'dayjs';
import type { PaymentStatusRecord } from '@/api/types/payments';

export type Fact = [title: string, value: string];

/** Those that came. They may be numbers, and 0 stands for none. */
const known = (facts: [title: string, value: string | number | null | undefined][]) =>
  facts.flatMap(([title, value]): Fact[] => (value ? [[title, String(value)]] : []));

/** What a receipt tells of the bill. */
export const billFacts = (payment: Partial<PaymentStatusRecord>) =>
  known([
    ['Bill date', payment.billDate],
    ['Due date', payment.dueDate],
    ['Bill number', payment.billNumber],
    ['Bill period', payment.billPeriod],
    ['Account holder', payment.accountHolder],
    ['Consumer number', payment.consumerNumber],
  ]);

/** Under which numbers the payment is found, and what it has cost. Each receipt writes the first title in its own way. */
export const paymentFacts = (payment: Partial<PaymentStatusRecord>, idTitle = 'Payment Transaction ID') =>
  known([
    [idTitle, payment.paymentTransactionId],
    ['BBPS ID', payment.bbpsId],
    ['Intermediary ID', payment.intermediaryId],
    ['Customer Convenience Fee', payment.customerConvenienceFee],
  ]);

/** "March 05 2025, 04:07 PM" */
export const paymentTime = (time: string | undefined) => (time ? dayjs(time).format('MMMM DD YYYY, hh:mm A') : '');
