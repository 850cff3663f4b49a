/**
 * Keys for the rows of a list, made from their texts. A row keeps its key when it moves. Equal texts get different
 * keys.
 */
export function keysOf(names: string[]) {
  const seen = new Map<string, number>();
  return names.map((name) => {
    const count = (seen.get(name) ?? 0) + 1;
    seen.set(name, count);
    return `${name} ${count}`;
  });
}
