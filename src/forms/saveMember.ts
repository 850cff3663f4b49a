import type { Id } from '@/api/types/common';
import type { FamilyMember, FamilyMemberForm } from '@/api/types/familyMembers';
import { type MemberId, memberIdOf, sameMember } from '@/common/members';
import { mergeChanges } from '@/common/merge';
import { perSession } from '@/common/session';
import { turns } from '@/common/turns';
import { addOrUpdateFamily, fetchFamilyData, isGone, reloadHome, showFailure, showTryAgain, store } from '@/store';

/** The family as the server has it now. After a failure it shows the message and gives undefined. */
export async function loadFamily() {
  const reply = await store.dispatch(fetchFamilyData());
  if (reply?.status === 200) return reply.data.data?.familyMemberList ?? [];
  showFailure(reply);
  return undefined;
}

type Person = Pick<FamilyMemberForm, 'name' | 'dob' | 'relation'>;
/** A person in the user's policies, and the ids of those who were in the family before. */
export type Found = Person & { known?: MemberId[] };
export const knownMembers = () =>
  (store.getState().familyData.data?.familyMemberList ?? []).map(({ familyMemberId }) => familyMemberId);
/** A broken record may have no name. */
const nameOf = ({ name }: Person) => (name ?? '').trim();
const isSame = (a: Person, b: Person) => a.dob === b.dob && a.relation === b.relation && nameOf(a) === nameOf(b);

/** A new member whose save has no answer yet, or got none. The server may have stored the member all the same. */
interface Unanswered {
  form: object;
  /** The names and dates that were sent, one after the other. */
  sent: Person[];
  /** Settles when the save has ended. */
  end?: Promise<unknown>;
}
const unanswered = perSession((): { last?: Unanswered } => ({}));

async function send(member: FamilyMemberForm, attempt?: Unanswered) {
  const { last } = unanswered();
  const end = store.dispatch(addOrUpdateFamily(member));
  if (attempt) unanswered().last = { ...attempt, end };
  const reply = await end;
  if (reply?.status === 200) unanswered().last = undefined;
  // A refusal is an answer.
  else if (reply?.response) unanswered().last = last;
  // The member may have been saved all the same. Some lists draw the family, others the home's data.
  if (reply?.status !== 200) {
    void store.dispatch(fetchFamilyData());
    store.dispatch(reloadHome());
  }
  if (reply && reply.status !== 200) return undefined;
  const saved = reply?.data.data;
  if (saved && memberIdOf(saved) !== false) return saved;
  showTryAgain();
  return undefined;
}

/**
 * The member whom another phone has made of a found person since: the person is suggested no more, and two of the three
 * facts agree, because one may have been corrected. Whoever was in the family before is somebody else, such as a twin.
 */
function addedSince(found: Found, member: Person, family: FamilyMember[]) {
  const suggested = store.getState().familyData.data?.suggestedFamilyMemberList;
  if (!isGone(suggested, ({ name }) => name === found.name)) return undefined;
  const isKnown = (each: FamilyMember) => found.known?.some((id) => sameMember(id, each.familyMemberId));
  const facts = (each: Person) => [nameOf(each), each.dob, each.relation];
  const isLike = (each: Person) => facts(each).filter((fact, at) => fact === facts(member)[at]).length > 1;
  return family.find((each) => !isKnown(each) && isLike(each));
}

/**
 * Adds or changes a member. Returns the saved record, or nothing after a failure, whose message has been shown. `form`
 * is any object that stays the same while the form is open: after a lost answer, a corrected name is the same person.
 */
export async function saveMember(member: FamilyMemberForm, form: object, found?: Found) {
  if (member.familyMemberId) return send(member);
  const { last } = unanswered();
  const isKnown = last?.form === form || last?.sent.some((each) => isSame(each, member));
  const sent = (isKnown && last?.sent) || [];
  // The user may have left the form while it was saved.
  if (isKnown) await last?.end;
  const family = sent.length || found ? await loadFamily() : [];
  if (!family) return undefined;
  const stored = family.find((each) => sent.some((one) => isSame(each, one)))?.familyMemberId;
  const added = found && !stored && addedSince(found, member, family);
  if (added) {
    const { name, dob, relation, photoLink } = member;
    return send(mergeChanges([found], { name, dob, relation, photoLink }, added));
  }
  return send({ ...member, familyMemberId: stored }, { form, sent: [...sent, member] });
}

const inTurn = turns('member');

/**
 * Changes only the given fields. The others stay as the server has them, because another phone or an earlier save may
 * have changed them.
 */
export const changeMember = (held: FamilyMemberForm & { familyMemberId: Id }, changes: Partial<FamilyMemberForm>) =>
  inTurn(async () => {
    const family = await loadFamily();
    if (!family) return undefined;
    const stored = family.find(({ familyMemberId }) => sameMember(familyMemberId, held.familyMemberId));
    const { name, dob, relation, insuredStatus, photoLink } = stored ?? held;
    return send({ ...held, name, dob, relation, insuredStatus, photoLink, ...changes });
  });
