import type { App } from './app';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The copy has new ids, and null in all other fields. */
const emptied = (record: Fields) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, /id$/i.test(name) && value ? `9${value}` : null]),
  );

function withGaps(value: unknown): unknown {
  if (Array.isArray(value)) {
    const [first, ...others] = value.map(withGaps);
    return isRecord(first) ? [first, emptied(first), ...others] : value;
  }
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(([name, of]) => [name, withGaps(of)])) : value;
}

/** Changes the data alone: the envelope's status is a number on each server. */
function retyped(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(retyped);
  if (isRecord(value)) return Object.fromEntries(Object.entries(value).map(([name, of]) => [name, retyped(of)]));
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && /^[1-9]\d{0,14}$/.test(value) ? Number(value) : value;
}

const change =
  (changed: (reply: Fields) => unknown) =>
  ({ page }: App) =>
    page.route(/\/vantiro\//, async (route) => {
      const response = await route.fetch();
      const isJson = response.headers()['content-type']?.includes('json');
      await route.fulfill(isJson ? { response, json: changed(await response.json()) } : { response });
    });

/** From now on each list that the back-end sends has one more record, whose fields are null. */
export const leaveGaps = change(withGaps);

/** From now on the back-end sends its numbers as texts, and texts that have only digits as numbers. */
export const swapTypes = change(({ data, ...envelope }) => ({ ...envelope, data: retyped(data) }));
