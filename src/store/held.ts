import type { FetchState } from './fetchSlice';
import { ownerKey } from './owners';
import { type RootState, slices } from './root';

/** Every root key that holds the reply of a call. */
export type FetchKey = {
  [Key in keyof RootState]: RootState[Key] extends FetchState<unknown, unknown> ? Key : never;
}[keyof RootState];

type Kept = FetchState<unknown, unknown> & { owner?: string | null };

/** The server's own data: some slices keep the body around it, some wrap that or the data once more. */
function dataWithin(kept: unknown): unknown {
  if (typeof kept !== 'object' || kept === null) return kept;
  if ('payload' in kept) return dataWithin(kept.payload);
  return 'status' in kept && 'data' in kept ? kept.data : kept;
}

/** Some slices start with an empty record, which doesn't count as loaded data. */
function isFirst(key: FetchKey, data: unknown) {
  const first = slices[key].getInitialState().data;
  return first !== null && JSON.stringify(first) === JSON.stringify(data);
}

/**
 * The data of a fetch slice for this owner, given as `ownerKey` does. Null if nothing was loaded, if the reply had no
 * data, or if the data belongs to another owner. Slices that store no owner have data only for the default.
 */
export function heldData<Key extends FetchKey>(state: RootState, key: Key, owner = ownerKey()) {
  const kept: Kept = state[key];
  const isHeld = (kept.owner ?? '') === owner && (dataWithin(kept.data) ?? '') !== '' && !isFirst(key, kept.data);
  return isHeld ? (kept.data as NonNullable<RootState[Key]['data']>) : null;
}

/** Whether the slice now holds the data of another owner. */
export function isTaken(state: RootState, key: FetchKey, owner: string) {
  const { owner: holder }: Kept = state[key];
  return holder != null && holder !== owner;
}
