import isEqual from 'fast-deep-equal';

type Facts = Record<string, unknown>;

const isRecord = (value: unknown): value is Facts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const rowsOf = (list: unknown): Facts[] => (Array.isArray(list) ? list : []);

/** Whether two lists name the same people, with the same shares. */
export function samePeople(some: unknown, others: unknown) {
  const textOf = (list: unknown) =>
    rowsOf(list)
      .flatMap(({ name, share }) => (name ? `${name} ${share ?? ''}` : []))
      .sort()
      .join();
  return textOf(some) === textOf(others);
}

/**
 * What a save sends of a record that another phone may have changed: `theirs`, as the server holds it now, and over it
 * each fact that the user has changed from what the form had `seen` to `mine`. Shares belong together: if the other phone
 * has changed who is in a list, the list stays as it is there.
 */
export function mergeChanges<Value>(seen: unknown, mine: Value | Partial<Value>, theirs: Value): Value {
  if (isEqual(mine, seen)) return theirs;
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    if (!samePeople(theirs, seen)) return theirs;
    const find = (list: unknown, { name }: Facts) => rowsOf(list).find((each) => each.name === name);
    return mine.map((row) => mergeChanges(find(seen, row), row, find(theirs, row) ?? row)) as Value;
  }
  if (!isRecord(mine) || !isRecord(theirs)) return mine as Value;
  const before = isRecord(seen) ? seen : {};
  const changes = Object.entries(mine).map(([name, value]) => [name, mergeChanges(before[name], value, theirs[name])]);
  return { ...theirs, ...Object.fromEntries(changes) };
}
