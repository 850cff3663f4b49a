import type { SelectOption } from '@/common/constants';
import { getOptionsUsingNumberRange } from '@/common/rules/formatting';

export const choices = (...labels: string[]): SelectOption[] => labels.map((label) => ({ label, value: label }));

const quarterly: SelectOption = { label: 'Quarterly', value: 'Quaterly' };

export const frequencies: SelectOption[] = [
  ...choices('Monthly'),
  quarterly,
  ...choices('Half Yearly', 'Yearly', 'Single'),
];

/** The frequencies of a policy that is paid for more than once. */
export const regularFrequencies = frequencies.slice(0, -1);

export const statuses: SelectOption[] = [
  { label: 'Inforce', value: 'inforce' },
  { label: 'Lapsed', value: 'lapsed' },
  { label: 'Upcoming', value: 'upcoming' },
];

/** "1 Year", "2 Years" and so on. */
export const years = (maxNumber: number) =>
  getOptionsUsingNumberRange({ minNumber: 1, maxNumber, labelSuffix: 'Year', valueSuffix: 'Year' });

export const fiveYears = years(5);
