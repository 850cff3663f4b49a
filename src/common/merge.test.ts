import { mergeChanges } from './merge';

const [asha, ravi] = [
  { name: 'Asha', share: 60, dob: '05/03/1990' },
  { name: 'Ravi', share: 40 },
];
const seen = { premium: 100, plan: 'Gold', motor: { value: 5, bonus: '45' }, nominees: [asha, ravi] };

test.each([
  [
    'each fact that only one of them has changed',
    { premium: 200 },
    { plan: 'Silver' },
    { premium: 200, plan: 'Silver' },
  ],
  ['the later one of two answers', { premium: 200 }, { premium: 300 }, { premium: 200 }],
  ['an answer that was emptied', { plan: '' }, {}, { plan: '' }],
  [
    'the facts of a record within',
    { motor: { value: 6, bonus: '45' } },
    { motor: { value: 5, bonus: '50', engine: 'E1' } },
    { motor: { value: 6, bonus: '50', engine: 'E1' } },
  ],
  [
    'the facts of a person',
    {
      nominees: [
        { ...asha, share: 50 },
        { ...ravi, share: 50 },
      ],
    },
    { nominees: [{ ...asha, dob: '06/03/1990' }, ravi] },
    {
      nominees: [
        { name: 'Asha', share: 50, dob: '06/03/1990' },
        { name: 'Ravi', share: 50 },
      ],
    },
  ],
  [
    'the people and shares of the other phone, if it has changed them',
    { nominees: [{ ...asha, name: 'Asha Rao' }, ravi] },
    { nominees: [{ ...asha, share: 100 }] },
    { nominees: [{ ...asha, share: 100 }] },
  ],
])('a save keeps %s', (_, mine, theirs, expected) =>
  expect(mergeChanges(seen, { ...seen, ...mine }, { ...seen, ...theirs })).toEqual({ ...seen, ...expected }),
);
