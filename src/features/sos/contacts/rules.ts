import type { SosContact, SosContacts } from '@/api/types/sos';
import type { ChosenContact } from '@/store/slices/sos';
import { type Role, roles } from './roles';

const MOST_CONTACTS = 3;
export const FULL = `You can add upto maximum ${MOST_CONTACTS} contacts`;

export const has = (contacts: SosContact[], { mobileNumber }: SosContact) =>
  contacts.some((contact) => contact.mobileNumber === mobileNumber);

export const without = (contacts: ChosenContact[], { mobileNumber }: SosContact) =>
  contacts.filter((contact) => contact.mobileNumber !== mobileNumber);

/** The list with the contact added, or removed if the list had it; nothing when the list is full. */
export function toggled(chosen: ChosenContact[], contact: ChosenContact): ChosenContact[] | undefined {
  if (has(chosen, contact)) return without(chosen, contact);
  return chosen.length < MOST_CONTACTS ? [...chosen, { ...contact, status: 'Active' }] : undefined;
}

/** The contacts as the first set-up sends them. */
export const newItems = (chosen: ChosenContact[]): SosContact[] =>
  chosen.map(({ name, mobileNumber, profileUrl }, index) => ({
    name,
    mobileNumber,
    primaryContact: index === 0,
    status: 'Active',
    profileUrl,
  }));

/** The contacts as an edit sends them: a saved contact that isn't chosen any more is sent as inactive. */
export const editedItems = (chosen: ChosenContact[], saved: SosContact[] | null | undefined): SosContact[] =>
  [
    ...chosen,
    ...(saved ?? [])
      .filter((contact) => !has(chosen, contact))
      .map((contact): ChosenContact => ({ ...contact, status: 'Inactive' })),
  ].map(({ step: _, id, ...contact }, index) => ({
    ...contact,
    // A text is the phone book's id, or the time at which somebody was typed in.
    ...(typeof id === 'number' && { id }),
    primaryContact: index === 0,
  }));

/** The four lists of a request. */
export const contactsOf = (itemsOf: (role: Role) => SosContact[] | null | undefined) =>
  Object.fromEntries(roles.map((role) => [role.list, itemsOf(role)])) as SosContacts;
