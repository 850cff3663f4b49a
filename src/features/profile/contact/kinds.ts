import type { ContactKind } from './checks';

/** What the two ways to reach the user differ in. */
export const kinds = {
  phone: {
    primary: 'mobileNumber',
    second: 'alternateMobileNumber',
    primaryLabel: 'Primary mobile number',
    secondLabel: 'Secondary mobile number',
    add: 'Add new number',
    input: { keyboardType: 'numeric', inputType: 'number', maxLength: 10, prefixIconType: 'phone' },
    sheet: {
      title: 'Add Mobile number',
      description: 'Provide secondary mobile number for better communication',
      placeHolderName: 'Phone number',
    },
  },
  email: {
    primary: 'emailAddress',
    second: 'alternateEmailAddress',
    primaryLabel: 'Primary email address',
    secondLabel: 'Secondary email address',
    add: 'Add new email',
    input: { keyboardType: 'default', inputType: 'email', maxLength: 60, prefixIconType: 'mail' },
    sheet: {
      title: 'Add email id',
      description: 'Provide secondary email address for better communication',
      placeHolderName: 'Email address',
    },
  },
} as const satisfies Record<ContactKind, unknown>;
