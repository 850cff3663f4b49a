import { getClientAccessDetails, saveAccessKeyDetails } from '@/api';
import type { AccessKeyMember } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { sameMember } from '@/common/members';
import { turns } from '@/common/turns';
import {
  accessKeyAction,
  getClientAccessDetailsActions,
  getClientAccessDetailsValue,
  reloadHome,
  store,
} from '@/store';
import { type AccessForm, changedIn, formOf, laidOver } from './accessForm';
import { requestOf } from './request';

function noteUnsure(familyId: Id, changed: string[] | undefined) {
  const { unsure } = store.getState().accessKeyState;
  store.dispatch(accessKeyAction.stateChange({ unsure: { ...unsure, [familyId]: changed } }));
}

/** A link leads round the page that waits for a save, to the same form again. */
const inTurn = turns();

/**
 * Stores how the user has left a form, and gives whether that is sure. Each save goes out from what is held by now: an
 * earlier one may have been stored without an answer, and another phone may have changed the access meanwhile.
 * `filled` is what the form began with; nothing, for somebody without a key.
 */
export const saveAccess = (...form: Parameters<typeof save>) => inTurn(() => save(...form));

async function save(member: Pick<AccessKeyMember, 'familyId' | 'mobileNumber'>, left: AccessForm, filled?: AccessForm) {
  const { familyId } = member;
  const shared = await getClientAccessDetails();
  if (shared.status !== 200) return false;
  const held = shared.data.data?.familyDetailsList?.find((each) => sameMember(each.familyId, familyId));
  if (filled && held?.status === 'Disabled') {
    // Switched off on another phone: the page has to say so before anybody shares more.
    void store.dispatch(getClientAccessDetailsValue());
    return false;
  }

  const unsure = store.getState().accessKeyState.unsure[familyId];
  const now = formOf(held);
  // What an earlier save has changed, and the user has changed back since, isn't untouched.
  const changed = [...new Set([...(unsure ?? []), ...changedIn(left, filled ?? formOf(undefined))])];
  const next = laidOver(now, left, changed);
  const request = requestOf(member, next);
  // A second request would tell the member a second time.
  const isThere = unsure && held && JSON.stringify(requestOf(member, now)) === JSON.stringify(request);
  if (!isThere) {
    noteUnsure(familyId, changed);
    const reply = await saveAccessKeyDetails(request);
    if (reply.status !== 200) return false;
  }
  noteUnsure(familyId, undefined);
  // On a slow line the overview would go on to show the old list, as if nothing had been shared.
  store.dispatch(getClientAccessDetailsActions.reset());
  store.dispatch(reloadHome());
  return true;
}
