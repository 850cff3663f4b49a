import isEqual from 'fast-deep-equal';
import { getClientAccessDetails, saveAccessKeyDetails } from '@/api';
import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { sameMember } from '@/common/members';
import { mergeChanges } from '@/common/merge';
import { turns } from '@/common/turns';
import {
  type AccessKeyState,
  accessKeyAction,
  getAllFamilyMembersActions,
  getClientAccessDetailsActions,
  getClientAccessDetailsValue,
  getPolicyDetailsValue,
  reloadHome,
  store,
} from '@/store';
import { type AccessForm, formOf, policiesIn } from './accessForm';
import { requestOf } from './request';

function noteSent(familyId: Id, saves: AccessKeyState['sent'][string]) {
  const { sent } = store.getState().accessKeyState;
  store.dispatch(accessKeyAction.stateChange({ sent: { ...sent, [familyId]: saves } }));
}

/**
 * Saves a form that was filled from this record of the member. Gives true once the server has confirmed it, else its
 * answer, which may say why not.
 */
export function saveAccess(member: AccessKeyMember, form: AccessForm, shareable: AccessKeyPolicy[]) {
  const { familyId } = member;
  const filled = formOf(member);
  const sent = store.getState().accessKeyState.sent[familyId] ?? [];
  noteSent(familyId, [...sent, { seen: filled, mine: form }]);
  // Without an answer, the server may hold what was sent. What the user has changed back since is a change too.
  const seen = [filled, ...sent.map((each) => mergeChanges<AccessForm>([each.seen], each.mine, filled))];
  // A link leads round the page that waits for a save, to the same form again.
  return turns(`access ${familyId}`)(() => save(member, form, shareable, seen));
}

async function save(member: AccessKeyMember, form: AccessForm, shareable: AccessKeyPolicy[], seen: AccessForm[]) {
  const { familyId } = member;
  const shared = await getClientAccessDetails();
  if (shared.status !== 200) return false;
  const held = shared.data.data?.familyDetailsList?.find((each) => sameMember(each.familyId, familyId));
  const isOff = held?.status === 'Disabled';
  if (member.familyPolicyDetailsList && (isOff || !held?.familyPolicyDetailsList)) {
    // Another phone has ended what the user is changing, or the reply lacks it. The page has to show that first.
    void store.dispatch(getClientAccessDetailsValue());
    return false;
  }

  // A first share brings nothing back of an access that is off.
  const theirs = formOf(isOff ? member : (held ?? member));
  const next = mergeChanges(seen, form, theirs);
  const requestFor = (access: AccessForm) => requestOf(member, access, policiesIn(access, held, shareable));
  // An earlier save may have been stored without an answer. A second one would notify the member a second time.
  const isThere = seen.length > 1 && isEqual(requestFor(next), requestFor(theirs));
  if (!isThere) {
    const reply = await saveAccessKeyDetails(requestFor(next));
    if (reply.status !== 200) {
      // One of the policies may have been deleted on another phone: the page then drops it.
      void store.dispatch(getPolicyDetailsValue(familyId, 0));
      return reply;
    }
  }
  noteSent(familyId, undefined);
  // On a slow line the overview would still show the old list, as if nothing had been shared, and the next choice would
  // still offer this member.
  store.dispatch(getClientAccessDetailsActions.reset());
  store.dispatch(getAllFamilyMembersActions.reset());
  store.dispatch(reloadHome());
  return true;
}
