import { contactErrors } from './checks';

test.each([
  ['phone', '9845010002', undefined],
  // No rule on the first digit.
  ['phone', '0123456789', undefined],
  ['phone', '9845010001', 'Cannot be same as primary number!'],
  ['phone', '98450x0002', 'Oops! Enter the correct phone number'],
  ['phone', '', 'Oops! Enter the correct phone number'],
  ['email', 'asha@work.example', undefined],
  ['email', '9845010001', 'Oops! Enter the correct email address'],
  ['email', 'asha@home.example', 'Cannot be same as primary email!'],
  // A mailbox name that belongs to nobody.
  ['email', 'test@work.example', 'Oops! Enter the correct email address'],
] as const)('%s "%s": %s', (kind, text, message) => {
  expect(contactErrors[kind](text, kind === 'phone' ? '9845010001' : 'asha@home.example')).toBe(message);
});
