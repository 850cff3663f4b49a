import type { Id } from './records/values';

/** Compares two ids. The server sends them as numbers, links and routes as texts. A missing id equals no other. */
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a !== undefined && a !== null && b !== undefined && b !== null && String(a) === String(b);
