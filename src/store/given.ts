/** Copies the listed fields that the change gives with a value. Null is a value; a field without one stays as it was. */
export function copyGiven<State extends object>(
  state: State,
  change: Partial<State> | null | undefined,
  fields: readonly (keyof State)[],
) {
  for (const field of fields) {
    const value = change?.[field];
    if (value !== undefined) state[field] = value as State[typeof field];
  }
}

/**
 * Counts each wish for a new load, which is a stamp set to 0: where it was 0 already, as after a failed load, nothing
 * else tells of the wish.
 */
export function countMark(state: { marks: number }, change: object | null | undefined) {
  if (Object.entries(change ?? {}).some(([field, value]) => field.startsWith('last') && value === 0)) state.marks += 1;
}
