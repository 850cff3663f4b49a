import { type Draft, original } from '@reduxjs/toolkit';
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

/** How often each stamp was set to 0, by its name. */
export type Marks = Partial<Record<string, number>>;

/**
 * Counts each wish for a new load, which is a stamp set to 0: where it was 0 already, as after a failed load or while
 * one is under way, nothing else tells of the wish.
 */
export function countMarks(state: { marked: Marks }, change: object | null | undefined) {
  for (const [field, value] of Object.entries(change ?? {})) {
    if (field.startsWith('last') && value === 0) state.marked[field] = (state.marked[field] ?? 0) + 1;
  }
}
