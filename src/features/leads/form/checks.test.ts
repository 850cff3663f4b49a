/*
 * Runs each case through both `isComplete` and `findErrors`, on a form of one question, to fix
 * when the form may be sent and which messages it then gets. The two can differ: an optional
 * question left empty holds the form back without a message, while a text that doesn't match lets
 * it be sent and is then reported.
 */
import type { HotLeadField } from '@/api/types/leads';
import { findErrors, isComplete } from './checks';

/**
 * The answers in the cases go by the field name 'a', while the messages use the name 'Answer'.
 */
const ask = (type: string, more: Partial<HotLeadField> = {}): HotLeadField => ({
  fieldName: 'a',
  name: 'Answer',
  type,
  ...more,
});
/**
 * The cast lets one offered value be a number, so that the text '2' can be shown to fail against
 * it: values are compared strictly, without conversion.
 */
const option = ['x', 'y', 2 as unknown as string].map((value) => ({ value, label: String(value) }));
/**
 * The follow-up 'b' has to start with a b. While 'a' is true, a missing 'b' holds the form back
 * and 'c' gets a message; once 'a' is false, 'b' isn't looked at.
 */
const followed = ask('boolean', {
  subQuestion: { ...ask('text', { validation: '^b' }), fieldName: 'b', name: 'Next' },
});

/** What is asked, the answers, whether the form may be sent, and what is then found wrong. */
const cases: [string, HotLeadField, Record<string, unknown>, boolean, Record<string, string>][] = [
  ['an optional question without an answer', ask('text', { optional: true }), { a: '' }, false, {}],
  ['a blank one', ask('text'), {}, false, { a: 'Answer is required' }],
  ['own words for it', ask('text', { customErrors: { blank: 'Say it' } }), { a: null }, false, { a: 'Say it' }],
  ['an unset switch', ask('boolean'), {}, true, {}],
  ['no family members', ask('familyMemberCount'), { a: 0 }, true, {}],
  ['a match within a text', ask('text', { validation: '[0-9]{6}' }), { a: '5600381' }, true, {}],
  ['a number', ask('text', { validation: '^[0-9]{6}$' }), { a: 560038 }, true, {}],
  [
    'a text that does not match',
    ask('text', { validation: '^[0-9]+$' }),
    { a: 'x' },
    true,
    { a: 'Please enter the Answer' },
  ],
  ['a broken pattern', ask('text', { validation: '(' }), { a: 'x' }, true, {}],
  ['a value of another type', ask('dropdown', { option }), { a: '2' }, true, { a: 'Please select the Answer' }],
  ['a list without choices', ask('dropdown', { option: null }), { a: 'x' }, true, { a: 'Please select the Answer' }],
  [
    'the empty own words for that',
    ask('dropdown', { customErrors: { invalid: '' } }),
    { a: 'x' },
    true,
    { a: 'Please select the Answer' },
  ],
  ['several choices', ask('multi_select', { option, multiAllowed: true }), { a: 'y,x' }, true, {}],
  [
    'one that is gone',
    ask('multi_select', { option, multiAllowed: true }),
    { a: 'y,z' },
    true,
    { a: 'Please select the Answer' },
  ],
  ['an open follow-up', followed, { a: true }, false, { b: 'Next is required' }],
  ['a wrong one', followed, { a: true, b: 'c' }, true, { b: 'Please enter the Next' }],
  ['a closed one', followed, { a: false, b: '' }, true, {}],
];

// The messages are compared as a whole, so one too many fails a case just as a missing one does.
test.each(cases)('%s', (_, field, answers, mayBeSent, errors) => {
  expect(isComplete([field], answers)).toBe(mayBeSent);
  expect(findErrors([field], answers)).toEqual(errors);
});
