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
