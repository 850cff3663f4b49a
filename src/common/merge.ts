import isEqual from 'fast-deep-equal';

type Facts = Record<string, unknown>;

const isRecord = (value: unknown): value is Facts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An answer that was emptied is as good as a missing one. */
const isSame = (one: unknown, other: unknown) => isEqual(one ?? '', other ?? '');

const rowsOf = (list: unknown) => (Array.isArray(list) ? (list as Facts[]) : []);

/**
 * The people of a list: each by the id as a family member, or else by the name that the form had `seen`. A new name in the
 * place of one that has gone is a corrected one. Who is new in a list is known by the place, and a row without a name is
 * nobody.
 */
function peopleOf(list: Facts[], seen: Facts[]) {
  const has = (rows: Facts[], name: unknown) => rows.some((row) => row.name === name);
  const nameSeen = ({ name }: Facts, at: number) => {
    if (has(seen, name)) return name;
    const last = seen[at]?.name;
    return last && !has(list, last) ? last : `new ${at}`;
  };
  return new Map(
    list.flatMap((row, at) => (row.name ? [[String(row.fkFamilyMemberId ?? nameSeen(row, at)), row] as const] : [])),
  );
}

function mergePeople(seen: Facts[], mine: Facts[], theirs: Facts[]) {
  if (isEqual(theirs, seen)) return mine;
  const [before, here, there] = [peopleOf(seen, seen), peopleOf(mine, seen), peopleOf(theirs, seen)];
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
  if (Array.isArray(mine) && Array.isArray(theirs)) return mergePeople(rowsOf(seen), mine, theirs) as Value;
  if (!isRecord(mine) || !isRecord(theirs)) return mine as Value;
  const before = isRecord(seen) ? seen : {};
  const merged = Object.entries(mine).map(([name, value]) => [name, mergeChanges(before[name], value, theirs[name])]);
  return { ...theirs, ...Object.fromEntries(merged) };
}
