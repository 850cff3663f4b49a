import dayjs from 'dayjs';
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

/** "5 Mar ‘26"; what is no date stays as it came. */
export function convertDate(text: string | null | undefined) {
  const date = parseDate(text);
  return date ? dayjs(date).format('D MMM [‘]YY') : (text ?? '');
}

/** "Yearly Premium"; nothing without a frequency. */
export function frequencyText(frequency: string | null | undefined) {
  if (!frequency) return '';
  return `${frequencyMapping(frequency)}${frequency.includes('premium') ? '' : ' Premium'}`;
}
