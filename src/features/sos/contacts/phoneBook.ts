import { sameSession } from '@/common/session';
import { contacts, type PhoneContact } from '@/platform/contacts';
import { permissions } from '@/platform/permissions';
import { platformName } from '@/platform/platformName';
import { action, store } from '@/store';
import type { ChosenContact } from '@/store/slices/sos';

const nameOf = ({ displayName, givenName, familyName }: PhoneContact) =>
  (platformName() === 'ios' && `${givenName} ${familyName}`.trim()) || displayName;

/** Who has a name and a number, by name, each with the first number as the phone book holds it. */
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
 * Brings the phone book into the store. Without `ask` it only looks whether it may, and reads it if none is held. Gives
 * false when it is refused; a read that fails leaves all as it was.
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
