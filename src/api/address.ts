import { settings } from '@/common/settings';

export type Value = string | number | boolean;
/** Null and undefined are not sent; false and 0 are. */
export type Values = Record<string, Value | null | undefined>;

/** Percent-encodes a value, except the characters "@", ":" and ",", which are harmless and common. */
const encode = (value: Value) => encodeURIComponent(String(value)).replace(/%(40|3A|2C)/g, decodeURIComponent);

/** A piece of an address, with each inserted value encoded. */
export const at = (texts: TemplateStringsArray, ...values: Value[]) =>
  texts.reduce((address, text, index) => address + encode(values[index - 1]!) + text);

/** A whole address on the back-end, with each inserted value encoded. */
export const onHost = (texts: TemplateStringsArray, ...values: Value[]) => settings.backendHost + at(texts, ...values);

/** Joins the two with exactly one slash. Without a path, gives the base alone. */
export const join = (base: string, path: string) =>
  path ? `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}` : base;

export const given = (values: Values = {}) =>
  Object.entries(values).filter((entry): entry is [string, Value] => entry[1] !== null && entry[1] !== undefined);

export function withQuery(address: string, values: Values) {
  const query = given(values).map(([name, value]) => `${encode(name)}=${encode(value)}`);
  return query.length ? address + (address.includes('?') ? '&' : '?') + query.join('&') : address;
}
