import { isUser, type MemberId } from '@/common/members';

export type OwnerId = MemberId | boolean;

/** Whose data it is, as one text. All ids of the user read alike, and like none at all. */
export const ownerKey = (...ids: readonly OwnerId[]) =>
  ids
    .map((id) => (typeof id !== 'boolean' && isUser(id) ? '' : String(id)))
    .join('|')
    .replace(/\|+$/, '');

/**
 * The data of a slice that holds one member's, policy's, vehicle's or biller's reply at a time: nothing while the
 * data held is another's.
 */
export const dataFor = <Data>(state: { data: Data | null; owner: string | null }, ...ids: readonly OwnerId[]) =>
  state.owner === ownerKey(...ids) ? state.data : null;
