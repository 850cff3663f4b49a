import dayjs from 'dayjs';
import { now } from '../clock';
import type { Policy, PolicyForm } from '../records/policies';
import { parseDate } from './dates';
import { frequencyMapping } from './formatting';

const MOTOR = { id: 3, name: 'Motor' };

interface CategoryOfPolicy {
  categoryId?: number | string | null;
  categoryName?: string | null;
}

/** Some records have only the id of their category, some only its name. */
export const isMotorPolicy = ({ categoryId, categoryName }: CategoryOfPolicy) =>
  Number(categoryId) === MOTOR.id || categoryName === MOTOR.name;

/** "5 Mar ‘26"; a text that isn't a date stays as it is. */
export function convertDate(text: string | null | undefined) {
  const date = parseDate(text);
  return date ? dayjs(date).format('D MMM [‘]YY') : (text ?? '');
}

/** "Yearly Premium"; nothing without a frequency. */
export function frequencyText(frequency: string | null | undefined) {
  if (!frequency) return '';
  return `${frequencyMapping(frequency)}${frequency.includes('premium') ? '' : ' Premium'}`;
}

function ordinal(day: number) {
  const isTeen = day > 10 && day < 14;
  return `${day}${(!isTeen && { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10]) || 'th'}`;
}

/** "5th Mar 2024"; a text that isn't a date stays as it is. */
export function longDate(text: string) {
  const date = parseDate(text);
  return date ? `${ordinal(date.getDate())} ${dayjs(date).format('MMM YYYY')}` : text;
}

/** "5th Mar 2024 - 4th Mar 2025"; nothing for a policy that lacks one of the three. */
export const durationText = ({ startDate, policyTerm, endDate }: Partial<Policy>) =>
  startDate && policyTerm && endDate ? `${longDate(startDate)} - ${longDate(endDate)}` : '';

/** The status of a policy that was typed in follows from its dates. */
export function policyStatusOf({ startDate, policyTerm }: Pick<PolicyForm, string>) {
  const start = parseDate(String(startDate ?? '').trim());
  if (!start) return 'inforce';
  if (start.getTime() > now()) return 'upcoming';
  const years = Number.parseInt(String(policyTerm ?? ''), 10) || 0;
  return dayjs(start).add(years, 'year').valueOf() < now() ? 'lapsed' : 'inforce';
}
