import { Contact, ContactField } from 'expo-contacts';

export interface PhoneContact {
  id: string;
  displayName: string;
  givenName: string;
  familyName: string;
  phoneNumbers: string[];
  /** A small picture on this phone. */
  photo?: string;
}

export interface Contacts {
  /** The whole phone book. Ask for the permission first. */
  read(): Promise<PhoneContact[]>;
}

const FIELDS = [
  ContactField.FULL_NAME,
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  ContactField.THUMBNAIL,
] as const;

export const contacts: Contacts = {
  async read() {
    const found = await Contact.getAllDetails(FIELDS);
    return found.map(({ id, fullName, givenName, familyName, phones, thumbnail }) => ({
      id,
      displayName: fullName ?? '',
      givenName: givenName ?? '',
      familyName: familyName ?? '',
      phoneNumbers: (phones ?? []).flatMap(({ number }) => number || []),
      photo: thumbnail ?? undefined,
    }));
  },
};
