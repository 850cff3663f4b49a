import dayjs from 'dayjs';
import type { PaymentStatusRecord } from '@/api/types/payments';

export type Fact = [title: string, value: string];

/** The facts that have a value, as texts. The server may send numbers, and 0 for a missing value. */
const known = (facts: [title: string, value: string | number | null | undefined][]) =>
  facts.flatMap(([title, value]): Fact[] => (value ? [[title, String(value)]] : []));

/** The facts about the bill on a receipt. */
export const billFacts = (payment: Partial<PaymentStatusRecord>) =>
  known([
    ['Bill date', payment.billDate],
    ['Due date', payment.dueDate],
    ['Bill number', payment.billNumber],
    ['Bill period', payment.billPeriod],
    ['Account holder', payment.accountHolder],
    ['Consumer number', payment.consumerNumber],
  ]);

/** The payment's numbers and its fee. The two receipts write the first title differently. */
export const paymentFacts = (payment: Partial<PaymentStatusRecord>, idTitle = 'Payment Transaction ID') =>
  known([
    [idTitle, payment.paymentTransactionId],
    ['BBPS ID', payment.bbpsId],
    ['Intermediary ID', payment.intermediaryId],
    ['Customer Convenience Fee', payment.customerConvenienceFee],
  ]);

/** "March 05 2025, 04:07 PM" */
export const paymentTime = (time: string | undefined) => (time ? dayjs(time).format('MMMM DD YYYY, hh:mm A') : '');
