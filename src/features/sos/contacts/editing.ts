import { addOrUpdateSOSDetails } from '@/api';
import type { SosContact, SosContacts, SosHomeDetails } from '@/api/types/sos';
import { inTime } from '@/common/inTime';
import { primaryFirst } from '@/common/rules/contacts';
import { perSession } from '@/common/session';
import { turns } from '@/common/turns';
import { callTrackEvent } from '@/platform/analytics';
import { action, showFailure, store } from '@/store';
import { askSosDetails, loadSosDetails } from '@/store/actions';
import type { ChosenContact } from '@/store/slices/sos';
import { type Role, roles } from './roles';
import { contactsOf, has, toggled } from './rules';

export const choose = ({ chosen }: Role, contacts: ChosenContact[]) =>
  store.dispatch(action.contactAction[chosen](contacts));

/** Adds a contact to a role's list, or removes the contact from it. Gives false when the list is full. */
export function toggleContact(role: Role, contact: ChosenContact) {
  const chosen = store.getState().contactState[role.chosen];
  const next = toggled(chosen, contact);
  if (!next) return false;
  choose(role, next);
  if (next.length > chosen.length) {
    callTrackEvent('SOS_setup_page_emergency_contact_added', {
      SOS_contact_permission: true,
      SOS_contact_added: next.length,
      ...Object.fromEntries([0, 1, 2].map((at) => [`SOS_contact_name${at + 1}`, next[at]?.name ?? ''])),
    });
  }
  return true;
}

/**
 * The contacts that were saved when the edit began, and those that it has sent since: their answer may have been lost.
 */
const edit = perSession((): { begun: SosContacts; sent: SosContacts } => ({ begun: {}, sent: {} }));
const isIn = (lists: SosContacts, { list }: Role, contact: SosContact) => has(lists[list] ?? [], contact);

/** Changes build on each other's outcome. */
const inTurn = turns('sos');

/**
 * Begins an edit with the saved contacts as the chosen ones. Gives false if the saved contacts can't be loaded, because
 * a save would remove them. Without `isAsked` and without saved contacts this is the first set-up, which goes on with
 * the contacts that the user had chosen before.
 */
export async function beginEdit(isAsked = true) {
  // The record as the last save leaves it, unless that gets no answer.
  const held = (await inTime(inTurn(async () => store.getState().sosHomePageState.sosHomePageDetails))) ?? {};
  // Not in turn: the next try would wait for a load that has lost its line.
  const saved = Object.keys(held).length ? held : await loadSosDetails(showFailure);
  if (!saved) return false;
  if (!isAsked && !saved.sosContactsAdded) return true;
  Object.assign(edit(), { begun: saved, sent: {} });
  for (const role of roles) choose(role, primaryFirst(saved[role.list]));
  return true;
}

/** The saved contacts that an edit may remove: not those that another phone has added since the edit began. */
export const removable = (role: Role, saved: SosContacts = store.getState().sosHomePageState.sosHomePageDetails) =>
  saved[role.list]?.filter((contact) => isIn(edit().begun, role, contact) || isIn(edit().sent, role, contact));

/**
 * The chosen contacts, without those that another phone has removed since the edit began. A primary contact that was
 * set on another phone stays, unless the user has set one here.
 */
export function keptOf(role: Role, saved: SosContacts) {
  const { begun, sent } = edit();
  const chosen = store.getState().contactState[role.chosen];
  const kept = chosen.filter(
    (contact) => isIn(saved, role, contact) || isIn(sent, role, contact) || !isIn(begun, role, contact),
  );
  const before = primaryFirst(begun[role.list])[0]?.mobileNumber;
  const named = [chosen[0], ...(sent[role.list] ?? []).filter(({ primaryContact }) => primaryContact)];
  if (named.some((contact) => contact?.mobileNumber !== before)) return kept;
  const primary = primaryFirst(saved[role.list])[0]?.mobileNumber;
  return primaryFirst(kept.map((contact) => ({ ...contact, primaryContact: contact.mobileNumber === primary })));
}

/** The stored record with the saved changes: the next edit may begin before the server's new record has come. */
function recordAfter(sent: SosContacts): SosHomeDetails {
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  const lists = contactsOf(({ list }) => {
    const named = sent[list] ?? [];
    const others = held[list]?.filter((contact) => !has(named, contact)) ?? [];
    return [...named.filter(({ status }) => status !== 'Inactive'), ...others];
  });
  return { ...held, ...lists, sosContactsAdded: Object.values(lists).some((list) => list.length) };
}

/**
 * Saves the lists that `listOf` makes of the server's latest record, after all earlier saves, and gives what was sent.
 * After a failure it shows a toast and gives nothing. The new record is loaded behind it.
 */
export const saveContacts = (listOf: (role: Role, saved: SosHomeDetails) => SosContact[] | null | undefined) =>
  inTurn(async () => {
    const { reply: answer, details: saved } = await askSosDetails();
    if (!saved) return void showFailure(answer);
    const sent = contactsOf((role) => listOf(role, saved));
    const before = edit().sent;
    edit().sent = contactsOf(({ list }) => [...(before[list] ?? []), ...(sent[list] ?? [])]);
    const reply = await addOrUpdateSOSDetails(sent);
    const isSaved = reply.status === 200 && reply.data.status;
    if (isSaved) store.dispatch(action.sosHomeAction.sosHomePageData(recordAfter(sent)));
    else showFailure(reply);
    // After a failure too: the server may have saved the contacts, and only its answer was lost.
    void loadSosDetails();
    return isSaved ? sent : undefined;
  });
