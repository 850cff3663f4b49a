import type { Id } from './records/values';

/** The server sends ids as numbers, links and routes as texts. Who has none is like nobody. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a !== undefined && a !== null && b !== undefined && b !== null && String(a) === String(b);
