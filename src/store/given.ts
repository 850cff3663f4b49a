import { type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import isEqual from 'fast-deep-equal';

/** Stores a value unless the field says the same already: a reply that brings nothing new draws nothing and saves nothing. */
export function put<State extends object, Field extends keyof State>(state: State, field: Field, value: State[Field]) {
  const held = original(state as Draft<State>) as State;
  if (!isEqual(held[field], value)) state[field] = value;
}

/** Copies the listed fields that the change gives with a value. Null is a value; a field without one stays as it was. */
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

/** The stamps of a slice, its fields "last…", that were set to 0 since their last load has begun. */
export type Marks = Partial<Record<string, boolean>>;

/**
 * A stamp that is set to 0 asks for a new load, and stays 0 until one has come that began after it: what was on its way
 * may lack just that change.
 */
export function keepMarks(state: { marked: Marks }, change: object | null | undefined) {
  for (const [field, value] of Object.entries(change ?? {})) {
    if (!field.startsWith('last')) continue;
    if (value === 0) state.marked[field] = true;
    else if (state.marked[field]) Object.assign(state, { [field]: 0 });
  }
}

/** A load of what this stamp stands for begins. */
export const beginLoad = (state: { marked: Marks }, { payload: stamp }: PayloadAction<string>) => {
  state.marked[stamp] = false;
};
