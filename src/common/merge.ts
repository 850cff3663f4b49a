import isEqual from 'fast-deep-equal';

type Facts = Record<string, unknown>;

const isRecord = (value: unknown): value is Facts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An answer that was emptied is as good as a missing one. */
const isSame = (one: unknown, other: unknown) => isEqual(one ?? '', other ?? '');

const rowsOf = (list: unknown) => (Array.isArray(list) ? (list as Facts[]) : []);

/**
 * The people of a list, each by the name. A new name in the place of one that has gone is a corrected one, unless it is
 * another family member's. A row without a name is nobody.
 */
function peopleOf(list: Facts[], seen: Facts[]) {
  const has = (rows: Facts[], name: unknown) => rows.some((row) => row.name === name);
  const nameSeen = ({ name, fkFamilyMemberId }: Facts, at: number) => {
    const last = seen[at];
    const isCorrected =
      last && !has(seen, name) && !has(list, last.name) && isSame(last.fkFamilyMemberId, fkFamilyMemberId);
    return isCorrected ? last.name : name;
  };
  return new Map(list.flatMap((row, at) => (row.name ? [[nameSeen(row, at), row] as const] : [])));
}

function mergePeople(seen: Facts[], mine: Facts[], theirs: Facts[]) {
  if (isEqual(theirs, seen)) return mine;
  const [before, here, there] = [peopleOf(seen, seen), peopleOf(mine, seen), peopleOf(theirs, seen)];
  return [...new Map([...there, ...here])].flatMap(([name, added]) => {
    if (here.has(name) && there.has(name)) return mergeChanges(before.get(name), here.get(name), there.get(name));
    return before.has(name) ? [] : added;
  });
}

/**
 * What a save sends of a record that another phone may have changed: `theirs`, as the server holds it now, and over it
 * each fact that the user has changed from what the form had `seen` to `mine`. If both have changed one fact, the later
 * save wins. In a list, whoever was added or removed on one of the phones stays so.
 */
export function mergeChanges<Value>(seen: unknown, mine: Value | Partial<Value>, theirs: Value): Value {
  if (isSame(mine, seen)) return theirs;
  if (Array.isArray(mine) && Array.isArray(theirs)) return mergePeople(rowsOf(seen), mine, theirs) as Value;
  if (!isRecord(mine) || !isRecord(theirs)) return mine as Value;
  const before = isRecord(seen) ? seen : {};
  const merged = Object.entries(mine).map(([name, value]) => [name, mergeChanges(before[name], value, theirs[name])]);
  return { ...theirs, ...Object.fromEntries(merged) };
}
