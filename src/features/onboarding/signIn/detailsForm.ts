import { now } from '@/common/clock';
import { inputValidator } from '@/common/rules/formatting';
import { onSubmitValidateUtil } from '@/common/rules/validation';

export interface Details {
  name: string;
  email: string;
  /** "DD/MM/YYYY" */
  dob: string;
}

export const NO_DETAILS: Details = { name: '', email: '', dob: '' };

/** What was sent last, and for which number: a sign-in that has run out interrupts it. */
let sent = { mobileNumber: '', details: NO_DETAILS };

export const keepDetails = (mobileNumber: string, details: Details) => {
  sent = { mobileNumber, details };
};

export const detailsOf = (mobileNumber: string) => (sent.mobileNumber === mobileNumber ? sent.details : NO_DETAILS);

const MINIMUM_AGE = 18;

/** Digits and the signs of the keyboard vanish while the name is typed. */
export const cleanName = (text: string, before: string) =>
  inputValidator(undefined, text.replace(/[!-@[-`{-~]/g, ''), undefined, { maxLength: 50, before });

export const cleanEmail = (text: string, before: string) =>
  inputValidator('email', text, undefined, { maxLength: 60, before });

function nameError(name: string) {
  if (/[^A-Za-z\s]/.test(name)) return 'Name should not contain numbers/symbols.';
  const [first = '', ...others] = name.trim().split(' ');
  return first.length < 2 || others.length === 0 ? 'Enter Full Name' : undefined;
}

function isAdult(dob: string) {
  const [day = Number.NaN, month = Number.NaN, year = Number.NaN] = dob.split('/').map(Number);
  const latest = new Date(now());
  latest.setFullYear(latest.getFullYear() - MINIMUM_AGE);
  return Date.UTC(year, month - 1, day) <= latest.getTime();
}

/** The message of every field that can't be sent as it is. */
export function errorsOf({ name, email, dob }: Details): Partial<Details> {
  const errors: Partial<Details> = {};
  const wrongName = nameError(name);
  if (wrongName) errors.name = wrongName;
  if (!onSubmitValidateUtil({ name: 'email', value: email, valueType: 'email', errorLabel: 'email' }).isValid) {
    errors.email = 'Enter a valid email address';
  }
  if (!isAdult(dob)) errors.dob = 'Must be at least 18 years old';
  return errors;
}
