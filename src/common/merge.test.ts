import { mergeChanges } from './merge';

const asha = { name: 'Asha', share: 60, dob: '05/03/1990' };
const ravi = { name: 'Ravi', share: 40 };
const kiran = { name: 'Kiran', fkFamilyMemberId: 7 };
const seen = { premium: 100, plan: 'Gold', motor: { value: 5, bonus: '45' } };

test.each([
  [
    'each fact that only one of them has changed',
    { premium: 200 },
    { plan: 'Silver' },
    { premium: 200, plan: 'Silver' },
  ],
  ['the later one of two answers', { premium: 200 }, { premium: 300 }, { premium: 200 }],
  ['an answer that was emptied', { plan: '' }, {}, { plan: '' }],
  ['what is new there beside a field that was typed in and emptied', { url: '' }, { url: 'file' }, { url: 'file' }],
  [
    'the facts of a record within',
    { motor: { value: 6, bonus: '45' } },
    { motor: { value: 5, bonus: '50', engine: 'E1' } },
    { motor: { value: 6, bonus: '50', engine: 'E1' } },
  ],
  ['a record that is missing there', { motor: { value: 6 } }, { motor: null }, { motor: { value: 6 } }],
])('a save keeps %s', (_, mine, theirs, expected) =>
  expect(mergeChanges<object>([seen], { ...seen, ...mine }, { ...seen, ...theirs })).toEqual({ ...seen, ...expected }),
);

const names = (text: string) => text.split(' ').map((name) => ({ name }));
test.each([
  ['another one is added there', 'Asha Ravi Kiran', 'Asha Ravi', 'Asha Ravi Zaid', 'Asha Ravi', 'Asha Ravi Zaid'],
  ['one is removed there', 'Asha Ravi', 'Asha Ravi Kiran', 'Asha Kiran', 'Asha Ravi Kiran', 'Asha Kiran'],
  ['the new one’s name is corrected here', 'Asha', 'Asha Mira', 'Asha Mira Zaid', 'Asha Meera', 'Asha Meera Zaid'],
])('a list whose save got no answer, and was stored, is merged too: %s', (_, first, sent, theirs, mine, expected) =>
  expect(mergeChanges([names(first), names(sent)], names(mine), names(theirs))).toEqual(names(expected)),
);

const zaid = { name: 'Zaid', share: 60 };
const corrected = { ...asha, name: 'Asha Rao' };
test.each([
  [
    'a name is corrected here, a share there',
    [corrected, ravi],
    [{ ...asha, share: 50 }, ravi],
    [{ ...corrected, share: 50 }, ravi],
  ],
  [
    'somebody else is typed there over one whose date of birth is corrected here',
    [{ ...asha, dob: '05/03/1991' }, ravi],
    [{ ...zaid, dob: '11/11/2004' }, ravi],
    [ravi, { ...zaid, dob: '11/11/2004' }],
  ],
  [
    'somebody else is typed there over one who is removed here',
    [ravi],
    [{ ...zaid, dob: '11/11/2004' }, ravi],
    [ravi, { ...zaid, dob: '11/11/2004' }],
  ],
  ['a name is corrected on both', [corrected, ravi], [{ ...asha, name: 'A. Rao' }, ravi], [corrected, ravi]],
  [
    'one is removed there',
    [corrected, { ...ravi, name: 'Ravi Rao' }],
    [{ ...asha, share: 100 }],
    [{ ...corrected, share: 100 }],
  ],
  [
    'one is removed here',
    [asha],
    [
      { ...asha, dob: '' },
      { ...ravi, share: 50 },
    ],
    [{ ...asha, dob: '' }],
  ],
  ['the first one is removed there', [corrected, ravi], [{ ...ravi, share: 100 }], [{ ...ravi, share: 100 }]],
  ['the first one is removed here', [ravi], [asha, { ...ravi, share: 50 }], [{ ...ravi, share: 50 }]],
  ['the first one is replaced there by one at the end', [corrected, ravi], [ravi, zaid], [ravi, zaid]],
  [
    'one is added on each',
    [asha, ravi, { name: 'Meera', dob: '' }],
    [asha, ravi, { name: 'Zaid', dob: '05/03/2010' }],
    [asha, ravi, { name: 'Meera', dob: '' }, { name: 'Zaid', dob: '05/03/2010' }],
  ],
  [
    'the same one is added on both',
    [asha, ravi, { name: 'Kiran', share: 20 }],
    [asha, ravi, { ...kiran, share: 30 }],
    [asha, ravi, { ...kiran, share: 20 }],
  ],
  [
    'one has joined the family meanwhile, and the share is changed here',
    [{ ...asha, share: 50 }, ravi],
    [{ ...asha, fkFamilyMemberId: 8 }, ravi],
    [{ ...asha, fkFamilyMemberId: 8, share: 50 }, ravi],
  ],
  [
    'another family member takes the place of one whose share is changed there',
    [asha, kiran],
    [asha, { ...ravi, share: 50 }],
    [asha, kiran],
  ],
  [
    'two have one name',
    [asha, { name: 'Asha', share: 40 }],
    [asha, { name: 'Asha', share: 40, fkFamilyMemberId: 8 }],
    [asha, { name: 'Asha', share: 40, fkFamilyMemberId: 8 }],
  ],
  [
    'one is added there, and a row here has no name yet',
    [asha, ravi, { name: '' }],
    [asha, ravi, kiran],
    [asha, ravi, kiran],
  ],
])('lists of people are merged person by person: %s', (_, mine, theirs, expected) =>
  expect(mergeChanges([[asha, ravi]], mine, theirs)).toEqual(expected),
);
