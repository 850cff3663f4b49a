import { sameSession } from '@/common/session';
import { contacts, type PhoneContact } from '@/platform/contacts';
import { permissions } from '@/platform/permissions';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
import type { ChosenContact } from '@/store/slices/sos';

const nameOf = ({ displayName, givenName, familyName }: PhoneContact) =>
  (platformName() === 'ios' && `${givenName} ${familyName}`.trim()) || displayName;

/**
 * The contacts with a name and a number, sorted by name. Each keeps its first number as it stands in the phone book.
 */
const listed = (found: PhoneContact[]): ChosenContact[] =>
  found
    .map((entry) => ({
      id: entry.id,
      name: nameOf(entry),
      mobileNumber: entry.phoneNumbers[0] ?? '',
      primaryContact: true,
      profileUrl: entry.photo ?? '',
      status: 'Inactive' as const,
    }))
    .filter(({ name, mobileNumber }) => name && mobileNumber)
    .toSorted((one, other) => one.name.localeCompare(other.name));

/**
 * Loads the phone book into the store. Without `ask` it doesn't ask for the permission, and loads only an empty list.
 * Gives false without the permission. A read that fails changes nothing.
 */
export async function readPhoneBook({ ask }: { ask: boolean }) {
  const isCurrent = sameSession();
  const { addContactData, contactPermission } = action.contactAction;
  const answer = await (ask ? permissions.request('contacts') : permissions.check('contacts'));
  if (!isCurrent()) return false;
  const isAllowed = answer === 'granted' || answer === 'limited';
  store.dispatch(contactPermission(isAllowed));
  if (!isAllowed) {
    store.dispatch(addContactData([]));
    return false;
  }
  if (!ask && store.getState().contactState.contactMembers.length) return true;
  const found = await contacts.read().catch(() => undefined);
  if (found && isCurrent()) store.dispatch(addContactData(listed(found)));
  return true;
}
