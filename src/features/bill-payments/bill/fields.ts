import type { CustomerParameter } from '@/api/types/payments';

/** What was typed, by the name of its field. */
export type Values = Record<string, string>;

/** A biller's pattern may be written for another engine. If it doesn't compile here, the back-end alone checks it. */
function compiled(pattern: string | undefined) {
  if (!pattern) return undefined;
  try {
    return new RegExp(pattern);
  } catch {
    return undefined;
  }
}

/** The message for the first of the biller's rules that a value breaks. */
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
