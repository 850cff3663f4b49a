import type { KeyboardTypeOptions } from 'react-native';
import { messenger } from '@/assets/icons';
import { inputValidator } from '@/common/rules/formatting';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import { mail } from '@/ui/icons/line';

/** One way to notify a member of the policies that they can see. */
export interface Contact {
  /** The number or address that is saved. */
  value: string;
  /** The text in the editor. */
  text: string;
  isOn: boolean;
  /** What is wrong with the text. */
  error: string;
}

export type Way = 'whatsapp' | 'email';
export type Contacts = Record<Way, Contact>;

export const contactOf = (value: string | null | undefined, isOn = false): Contact => ({
  value: value ?? '',
  text: value ?? '',
  isOn,
  error: '',
});

interface WayRules {
  name: string;
  icon: (color?: string) => string;
  missing: string;
  placeholder: string;
  keyboardType: KeyboardTypeOptions;
  /** Removes from a typed or pasted text whatever doesn't belong there. */
  clean: (text: string, before: string) => string;
  mayAdd: (text: string) => boolean;
  errorOf: (value: string) => string;
}

export const ways: Record<Way, WayRules> = {
  whatsapp: {
    name: 'WhatsApp',
    icon: messenger,
    missing: 'Enter WhatsApp number',
    placeholder: 'Enter your WhatsApp number',
    keyboardType: 'number-pad',
    clean: (text, before) =>
      inputValidator('number', text, undefined, { allowedDecimal: false, maxLength: 10, before }),
    mayAdd: (text) => text.length === 10,
    errorOf: (value) => (/^[0-9]{10}$/.test(value) ? '' : 'Invalid whatsapp number'),
  },
  email: {
    name: 'Email',
    icon: mail,
    missing: 'Email',
    placeholder: 'Enter Email address',
    keyboardType: 'email-address',
    clean: (text) => inputValidator('email', text),
    mayAdd: (text) => text !== '',
    errorOf: (value) =>
      onSubmitValidateUtil({ name: 'email', errorLabel: '', valueType: 'email', value }).isValid
        ? ''
        : 'Invalid mail id / Enter valid mail id',
  },
};

/** The text of the editor becomes what holds, unless it is wrong. */
export function added(way: Way, contact: Contact): Contact {
  const text = contact.text.trim();
  const error = ways[way].errorOf(text);
  return error ? { ...contact, error } : { ...contact, value: text, text, error };
}

/**
 * A save takes a typed address without "Add" too, or the notice would go to the old one. The text counts while the way is
 * switched on, and while there is no address yet, because the way can't be switched on before.
 */
export function withTyped(contacts: Contacts): Contacts {
  const settled = (way: Way) => {
    const contact = contacts[way];
    const typed = contact.text.trim();
    const isMeant = !!typed && typed !== contact.value && (contact.isOn || !contact.value);
    return isMeant ? added(way, contact) : { ...contact, error: '' };
  };
  return { whatsapp: settled('whatsapp'), email: settled('email') };
}

export const hasError = ({ whatsapp, email }: Contacts) => !!(whatsapp.error || email.error);
export const isTold = ({ whatsapp, email }: Contacts) => whatsapp.isOn || email.isOn;
