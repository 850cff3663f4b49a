import type { FastagRechargeTerms } from '@/api/types/motorClub';
import { inputValidator } from '@/common/rules/formatting';

const LARGEST = 10_000;
const LONGEST = 5;

const whole = (amount: number | string | undefined) => Number.parseInt(String(amount), 10) || 0;

export const limitsOf = ({
  minimumRechargeAmount,
  maximumRechargeAmount,
}: Partial<FastagRechargeTerms>): [least: number, most: number] => [
  whole(minimumRechargeAmount) || 1,
  Math.min(LARGEST, whole(maximumRechargeAmount) || LARGEST),
];

/** Whole rupees alone stay in the field: what it shows is what is paid. */
export const typedAmount = (text: string, before: string) =>
  inputValidator('number', text, undefined, { allowedDecimal: false, maxLength: LONGEST, before });

export const isWithin = (amount: string, [least, most]: [number, number]) =>
  whole(amount) >= least && whole(amount) <= most;
