import { addOrUpdateSOSDetails } from '@/api';
import type { SosContacts, SosHomeDetails } from '@/api/types/sos';
import { primaryFirst } from '@/common/rules/contacts';
import { callTrackEvent } from '@/platform/analytics';
import { action, showFailure, store } from '@/store';
import { loadSosDetails } from '@/store/actions';
import type { ChosenContact } from '@/store/slices/sos';
import { type Role, roles } from './roles';
import { contactsOf, has, toggled } from './rules';

export const choose = ({ chosen }: Role, contacts: ChosenContact[]) =>
  store.dispatch(action.contactAction[chosen](contacts));

/** Takes somebody into a role's list, or out of it. Gives false when it is full. */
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

let begunWith: SosHomeDetails = {};

/**
 * An edit begins with the saved contacts as the chosen ones. Gives false when nobody knows them: whoever isn't chosen
 * would be removed.
 */
export async function beginEdit() {
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  const saved = Object.keys(held).length ? held : await loadSosDetails(showFailure);
  if (!saved) return false;
  begunWith = saved;
  for (const role of roles) choose(role, primaryFirst(saved[role.list]));
  return true;
}

/** The saved contacts that an edit may remove: not those that a newer record has brought since it began. */
export const removable = ({ list }: Role) =>
  store.getState().sosHomePageState.sosHomePageDetails[list]?.filter((contact) => has(begunWith[list] ?? [], contact));

/** The stored record with what was sent: an edit may begin before the new one has come. */
function recordAfter(sent: SosContacts): SosHomeDetails {
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  const lists = contactsOf(({ list }) => {
    const named = sent[list] ?? [];
    const others = held[list]?.filter((contact) => !has(named, contact)) ?? [];
    return [...named.filter(({ status }) => status !== 'Inactive'), ...others];
  });
  return { ...held, ...lists, sosContactsAdded: Object.values(lists).some((list) => list.length) };
}

/** Tells of a failure, and gives whether they are saved. The new record is on its way then. */
export async function saveContacts(contacts: SosContacts) {
  const reply = await addOrUpdateSOSDetails(contacts);
  const isSaved = reply.status === 200 && Boolean(reply.data.status);
  if (isSaved) {
    store.dispatch(action.sosHomeAction.sosHomePageData(recordAfter(contacts)));
    void loadSosDetails();
  } else showFailure(reply);
  return isSaved;
}
