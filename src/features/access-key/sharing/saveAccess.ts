import { getClientAccessDetails, saveAccessKeyDetails } from '@/api';
import type { AccessKeyMember } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { sameMember } from '@/common/members';
import { turns } from '@/common/turns';
import {
  accessKeyAction,
  getAllFamilyMembersActions,
  getClientAccessDetailsActions,
  getClientAccessDetailsValue,
  getPolicyDetailsValue,
  reloadHome,
  store,
} from '@/store';
import { type AccessForm, changedIn, formOf, laidOver } from './accessForm';
import { requestOf } from './request';

type Keyholder = Pick<AccessKeyMember, 'familyId' | 'mobileNumber'>;

const unsureOf = ({ familyId }: Keyholder) => store.getState().accessKeyState.unsure[familyId];

function noteUnsure(familyId: Id, changed: string[] | undefined) {
  const { unsure } = store.getState().accessKeyState;
  store.dispatch(accessKeyAction.stateChange({ unsure: { ...unsure, [familyId]: changed } }));
}

/** A link leads round the page that waits for a save, to the same form again. */
const inTurn = turns('access');

/**
 * Saves a form. Gives true once the server has confirmed it, else its answer, which may say why not. Each save starts
 * from the access as it is now, because an earlier save may have been stored without an answer, and another phone may
 * have changed the access.
 * `filled` is the form as it was at first; undefined for a member without a key.
 */
export function saveAccess(member: Keyholder, left: AccessForm, filled?: AccessForm) {
  // What the save before this one sends, if that is still under way.
  const underWay = unsureOf(member);
  return inTurn(() => save(member, left, filled, underWay));
}

async function save(member: Keyholder, left: AccessForm, filled?: AccessForm, underWay?: string[]) {
  const { familyId } = member;
  const shared = await getClientAccessDetails();
  if (shared.status !== 200) return false;
  const held = shared.data.data?.familyDetailsList?.find((each) => sameMember(each.familyId, familyId));
  // The reply lacks what was shared. A save would remove the member's address, and withdraw no policy.
  if (filled && (!held || (filled.policies.length && !held.familyPolicyDetailsList))) return false;
  if (filled && held?.status === 'Disabled') {
    // Another phone has switched the access off. The page has to show this before the user shares more.
    void store.dispatch(getClientAccessDetailsValue());
    return false;
  }

  const unsure = underWay ?? unsureOf(member);
  const { policies, ...access } = formOf(held);
  // Of an access that another phone has switched off, a first share brings nothing back.
  const now = { ...(held?.status === 'Disabled' ? formOf(undefined) : access), policies };
  // An answer that an earlier save has changed, and the user has changed back since, has to be sent too.
  const changed = [...new Set([...(unsure ?? []), ...changedIn(left, filled ?? formOf(undefined))])];
  const next = laidOver(now, left, changed);
  const request = requestOf(member, next);
  // A second request would notify the member a second time.
  const isThere = unsure && held && JSON.stringify(requestOf(member, now)) === JSON.stringify(request);
  if (!isThere) {
    noteUnsure(familyId, changed);
    const reply = await saveAccessKeyDetails(request);
    if (reply.status !== 200) {
      // One of the policies may have been deleted on another phone: the page then drops it.
      void store.dispatch(getPolicyDetailsValue(familyId, 0));
      return reply;
    }
  }
  noteUnsure(familyId, undefined);
  // On a slow line the overview would still show the old list, as if nothing had been shared, and the next choice would
  // still offer this member.
  store.dispatch(getClientAccessDetailsActions.reset());
  store.dispatch(getAllFamilyMembersActions.reset());
  store.dispatch(reloadHome());
  return true;
}
