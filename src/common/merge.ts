import isEqual from 'fast-deep-equal';

type Facts = Record<string, unknown>;

const isRecord = (value: unknown): value is Facts =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An answer that was emptied is as good as a missing one. */
const isSame = (one: unknown, other: unknown) => isEqual(one ?? '', other ?? '');

/** A row without a name is nobody. */
const peopleIn = (list: unknown) => (Array.isArray(list) ? (list as Facts[]).filter(({ name }) => name) : []);

const has = (people: Facts[], name: unknown) => people.some((person) => person.name === name);

/** How many people are in only one of the lists. */
const apart = (one: Facts[], other: Facts[]) =>
  one.filter(({ name }) => !has(other, name)).length + other.filter(({ name }) => !has(one, name)).length;

/**
 * The people of a list, each by the name that the form has `seen`. A new name in the place of one that has gone is a
 * corrected one, unless the family member or the date of birth is another.
 */
function byName(list: Facts[], seen: Facts[]) {
  const nameSeen = ({ name, dob, fkFamilyMemberId }: Facts, at: number) => {
    const last = seen[at];
    const isSamePlace = last && !has(seen, name) && !has(list, last.name);
    const isCorrected = isSamePlace && isSame(last.dob, dob) && isSame(last.fkFamilyMemberId, fkFamilyMemberId);
    return isCorrected ? last.name : name;
  };
  const people = new Map<string, Facts>();
  for (const [at, person] of list.entries()) {
    let name = String(nameSeen(person, at));
    // A namesake is somebody else.
    while (people.has(name)) name += '+';
    people.set(name, person);
  }
  return people;
}

function mergePeople(states: Facts[][], mine: Facts[], theirs: Facts[]) {
  // A save without an answer may have been stored. The other phone has changed the list that is most like its own.
  const [seen = []] = states.toSorted((one, other) => apart(one, theirs) - apart(other, theirs));
  const [before, here, there] = [byName(seen, seen), byName(mine, seen), byName(theirs, seen)];
  return [...new Map([...here, ...there])].flatMap(([name, person]) => {
    if (!here.has(name) || !there.has(name)) return before.has(name) ? [] : person;
    return mergeChanges([before.get(name)], here.get(name), there.get(name));
  });
}

/**
 * What a save sends of a record that another phone may have changed: `theirs`, as the server holds it now, and over it
 * each fact that the user has changed to `mine`. `seen` is what the form began with, and what it has sent since without an
 * answer. If both phones have changed one fact, the later save wins. In a list, whoever was added or removed on one of
 * them stays so.
 */
export function mergeChanges<Value>(seen: unknown[], mine: Value | Partial<Value>, theirs: Value): Value {
  if (seen.every((each) => isSame(mine, each))) return theirs;
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    const isChanged = !seen.some((each) => isEqual(theirs, each));
    return (isChanged ? mergePeople(seen.map(peopleIn), peopleIn(mine), peopleIn(theirs)) : mine) as Value;
  }
  if (!isRecord(mine) || !isRecord(theirs)) return mine as Value;
  const merged = Object.entries(mine).map(([name, value]) => {
    const before = seen.map((each) => (isRecord(each) ? each[name] : undefined));
    return [name, mergeChanges(before, value, theirs[name])];
  });
  return { ...theirs, ...Object.fromEntries(merged) };
}
