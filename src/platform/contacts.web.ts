import { phone } from './browserPhone';
import type { Contacts } from './contacts';

export const contacts: Contacts = { read: async () => structuredClone(phone.contacts) };
