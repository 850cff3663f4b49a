import type { CustomerParameter } from '@/api/types/payments';

/** By the names of the fields. */
export type Values = Record<string, string>;

/** A biller's pattern may be written for another engine. What can't be read here is checked by the back-end alone. */
function compiled(pattern: string | undefined) {
  if (!pattern) return undefined;
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
}

/** What is wrong with a value, by the first of the biller's rules that it breaks. */
export function fieldError(field: CustomerParameter, typed: string) {
  const { fieldName, regex, example, minLength, maxLength } = field;
  const value = typed.trim();
  if (!value) return 'This field is required';
  if (compiled(regex)?.test(value) === false) {
    return `Please enter valid ${fieldName}${example ? `, for e.g. ${example}` : ''}`;
  }
  if (minLength && value.length < minLength) return `Minimum length is ${minLength}`;
  if (maxLength && value.length > maxLength) return `Maximum length is ${maxLength}`;
  return undefined;
}

export const firstValues = (fields: CustomerParameter[]): Values =>
  Object.fromEntries(fields.map(({ fieldName, fieldValue }) => [fieldName, fieldValue ?? '']));

/** In the order of the biller's fields, as requests take them. */
export const sentValues = (fields: CustomerParameter[], values: Values) =>
  fields.map(({ fieldName }) => ({ fieldName, fieldValue: (values[fieldName] ?? '').trim() }));
