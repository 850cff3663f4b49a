import { now } from '@/common/clock';
import { inputValidator } from '@/common/rules/formatting';
import { onSubmitValidateUtil } from '@/common/rules/validation';
import type { AuthState } from '@/store/slices/auth';

export interface Details {
  name: string;
  email: string;
  /** "DD/MM/YYYY" */
  dob: string;
}

const NO_DETAILS: Details = { name: '', email: '', dob: '' };

/** What was typed last, and for which number: a step back or a sign-in that has run out interrupts it. */
let typed = { mobileNumber: '', details: NO_DETAILS };

export const keepDetails = (mobileNumber: string, details: Details) => {
  typed = { mobileNumber, details };
};

/** What the form begins with; of an account that stands already, what that says. */
export function detailsOf({ mobileNumber, userDetails }: Pick<AuthState, 'mobileNumber' | 'userDetails'>): Details {
  if (typed.mobileNumber === mobileNumber) return typed.details;
  const { fullName, emailAddress, dob } = userDetails ?? {};
  return { name: fullName ?? '', email: emailAddress ?? '', dob: dob ?? '' };
}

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
