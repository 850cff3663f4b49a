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

/** The field keeps whole rupees only, so that the user pays what it shows. */
export const typedAmount = (text: string, before: string) =>
  inputValidator('number', text, undefined, { allowedDecimal: false, maxLength: LONGEST, before });

export const isWithin = (amount: string, [least, most]: [number, number]) =>
  whole(amount) >= least && whole(amount) <= most;
