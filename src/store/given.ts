import { type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import isEqual from 'fast-deep-equal';

/** Stores a value unless the field has an equal one. So a reply without changes neither redraws nor saves anything. */
export function put<State extends object, Field extends keyof State>(state: State, field: Field, value: State[Field]) {
  const held = original(state as Draft<State>) as State;
  if (!isEqual(held[field], value)) state[field] = value;
}

/**
 * Copies the listed fields that have a value in the change. Null is a value. Fields that are undefined stay as they
 * were.
 */
export function copyGiven<State extends object>(
  state: State,
  change: Partial<State> | null | undefined,
  fields: readonly (keyof State)[],
) {
  for (const field of fields) {
    const value = change?.[field];
    if (value !== undefined) put(state, field, value as State[typeof field]);
  }
}

/** The stamps of a slice, its fields "last…", that were set to 0 after their last load had begun. */
export type Marks = Partial<Record<string, boolean>>;

/**
 * Setting a stamp to 0 starts a new load. An earlier load may lack the latest change, so the stamp stays 0 until the
 * new load has ended.
 */
export function keepMarks(state: { marked: Marks }, change: object | null | undefined) {
  for (const [field, value] of Object.entries(change ?? {})) {
    if (!field.startsWith('last')) continue;
    if (value === 0) state.marked[field] = true;
    else if (state.marked[field]) Object.assign(state, { [field]: 0 });
  }
}

/** Dispatch it when the load of this stamp's data begins. */
export const beginLoad = (state: { marked: Marks }, { payload: stamp }: PayloadAction<string>) => {
  state.marked[stamp] = false;
};
