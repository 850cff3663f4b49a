import type { App } from './app';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** It keeps its ids, which are its own, and nothing else. */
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

/** From now on each list that the back-end sends has one more record, whose fields are null. */
export const leaveGaps = ({ page }: App) =>
  page.route(/\/vantiro\//, async (route) => {
    const response = await route.fetch();
    const isJson = response.headers()['content-type']?.includes('json');
    await route.fulfill(isJson ? { response, json: withGaps(await response.json()) } : { response });
  });
