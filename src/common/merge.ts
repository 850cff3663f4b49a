import isEqual from 'fast-deep-equal';

type Facts = Record<string, unknown>;

const isRecord = (value: unknown): value is Facts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An answer that was emptied is as good as a missing one. */
const isSame = (one: unknown, other: unknown) => isEqual(one ?? '', other ?? '');

/**
 * The people of a list: each by the id as a family member, or else by the place, because a name may have been corrected.
 * A row without a name is nobody.
 */
const peopleOf = (list: unknown) =>
  new Map(
    (Array.isArray(list) ? (list as Facts[]) : []).flatMap((row, at) =>
      row.name ? [[String(row.fkFamilyMemberId ?? `place ${at}`), row] as const] : [],
    ),
  );

function mergePeople(seen: unknown, mine: Facts[], theirs: Facts[]) {
  if (isEqual(theirs, seen)) return mine;
  const [before, here, there] = [peopleOf(seen), peopleOf(mine), peopleOf(theirs)];
  return [...new Map([...there, ...here])].flatMap(([id, added]) => {
    if (!before.has(id)) return added;
    return here.has(id) && there.has(id) ? mergeChanges(before.get(id), here.get(id), there.get(id)) : [];
  });
}

/**
 * What a save sends of a record that another phone may have changed: `theirs`, as the server holds it now, and over it
 * each fact that the user has changed from what the form had `seen` to `mine`. If both have changed one fact, the later
 * save wins. In a list, whoever was added or removed on one of the phones stays so.
 */
export function mergeChanges<Value>(seen: unknown, mine: Value | Partial<Value>, theirs: Value): Value {
  if (isSame(mine, seen)) return theirs;
  if (Array.isArray(mine) && Array.isArray(theirs)) return mergePeople(seen, mine, theirs) as Value;
  if (!isRecord(mine) || !isRecord(theirs)) return mine as Value;
  const before = isRecord(seen) ? seen : {};
  const merged = Object.entries(mine).map(([name, value]) => [name, mergeChanges(before[name], value, theirs[name])]);
  return { ...theirs, ...Object.fromEntries(merged) };
}
