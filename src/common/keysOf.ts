/** Keys for the rows of a list by what they show: each keeps its own wherever it moves, also where two show the same. */
export function keysOf(names: string[]) {
  const seen = new Map<string, number>();
  return names.map((name) => {
    const count = (seen.get(name) ?? 0) + 1;
    seen.set(name, count);
    return `${name} ${count}`;
  });
}
