import { isUser, type MemberId } from '@/common/members';

export type OwnerId = MemberId | boolean;

/** The owner of some data, as one text. It is the same for every id of the user, and for no id. */
export const ownerKey = (...ids: readonly OwnerId[]) =>
  ids
    .map((id) => (typeof id !== 'boolean' && isUser(id) ? '' : String(id)))
    .join('|')
    .replace(/\|+$/, '');

/**
 * The data of a slice that holds the reply for one member, policy, vehicle or biller at a time. Gives nothing if the
 * data belongs to another owner.
 */
export const dataFor = <Data>(state: { data: Data | null; owner: string | null }, ...ids: readonly OwnerId[]) =>
  state.owner === ownerKey(...ids) ? state.data : null;
