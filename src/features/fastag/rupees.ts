import { westernAmount } from '@/common/rules/amounts';

/** "₹100,000"; an empty text for a payment without an amount. */
export const rupees = (amount: number | string | undefined) =>
  amount === undefined || amount === '' ? '' : `₹${westernAmount(amount)}`;
