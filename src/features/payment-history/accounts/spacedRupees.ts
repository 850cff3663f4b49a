import { westernRupees } from '@/common/rules/amounts';

/** "₹ 100,000"; nothing without an amount. */
export const spacedRupees = (amount: number | undefined) => westernRupees(amount).replace('₹', '₹ ');
