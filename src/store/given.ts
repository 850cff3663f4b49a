import { type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import isEqual from 'fast-deep-equal';

/** Stores a value unless the field has an equal one: a reply without news then draws and saves nothing. */
export function put<State extends object, Field extends keyof State>(state: State, field: Field, value: State[Field]) {
  const held = original(state as Draft<State>) as State;
  if (!isEqual(held[field], value)) state[field] = value;
}

/**
 * Copies the listed fields that the change gives with a value. Null is a value; a field without one stays as it was.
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

/** The stamps of a slice are its fields "last…". Here are those that were set to 0 after their last load began. */
export type Marks = Partial<Record<string, boolean>>;

/**
 * Setting a stamp to 0 starts a new load. The stamp stays 0 until a load has ended that began afterwards: an earlier
 * one may lack the latest change.
 */
export function keepMarks(state: { marked: Marks }, change: object | null | undefined) {
  for (const [field, value] of Object.entries(change ?? {})) {
    if (!field.startsWith('last')) continue;
    if (value === 0) state.marked[field] = true;
    else if (state.marked[field]) Object.assign(state, { [field]: 0 });
  }
}

/** To be dispatched when the load of this stamp's data begins. */
export const beginLoad = (state: { marked: Marks }, { payload: stamp }: PayloadAction<string>) => {
  state.marked[stamp] = false;
};
