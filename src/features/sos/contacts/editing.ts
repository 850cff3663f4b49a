import { addOrUpdateSOSDetails } from '@/api';
import type { SosContacts } from '@/api/types/sos';
import { primaryFirst } from '@/common/rules/contacts';
import { action, showFailure, store } from '@/store';
import { loadSosDetails } from '@/store/actions';
import type { ChosenContact } from '@/store/slices/sos';
import { type Role, roles } from './roles';

export const choose = ({ chosen }: Role, contacts: ChosenContact[]) =>
  store.dispatch(action.contactAction[chosen](contacts));

/** An edit begins with the saved contacts as the chosen ones. */
export async function beginEdit() {
  const held = store.getState().sosHomePageState.sosHomePageDetails;
  const saved = Object.keys(held).length ? held : await loadSosDetails(showFailure);
  for (const role of roles) choose(role, primaryFirst(saved?.[role.list]));
}

/** Tells of a failure, and gives whether they are saved. The new record is on its way then. */
export async function saveContacts(contacts: SosContacts) {
  const reply = await addOrUpdateSOSDetails(contacts);
  const isSaved = reply.status === 200 && Boolean(reply.data.status);
  if (isSaved) void loadSosDetails();
  else showFailure(reply);
  return isSaved;
}
