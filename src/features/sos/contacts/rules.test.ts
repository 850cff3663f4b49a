import type { SosContact } from '@/api/types/sos';
import { primaryFirst } from '@/common/rules/contacts';
import type { ChosenContact } from '@/store/slices/sos';
import { editedItems, newItems, toggled } from './rules';

const book: ChosenContact = {
  id: '7',
  name: 'Asha Rao',
  mobileNumber: '+91 98450 11223',
  primaryContact: true,
  profileUrl: '',
  status: 'Active',
};
const typed: ChosenContact = {
  id: '1766000000000',
  name: 'Imran Shaikh',
  mobileNumber: '9845022334',
  addedBy: 'Manual',
  step: 2,
  primaryContact: true,
  status: 'Active',
};
const saved: SosContact = { id: 12, name: 'Meera Nair', mobileNumber: '98', primaryContact: true, status: 'Active' };
const { id: _, ...bookSent } = book;

test.each([
  [
    'a first set-up',
    newItems([book, typed]),
    [bookSent, { name: 'Imran Shaikh', mobileNumber: '9845022334', primaryContact: false, status: 'Active' }],
  ],
  [
    'an edit',
    editedItems([book, typed], [saved]),
    [
      bookSent,
      {
        name: 'Imran Shaikh',
        mobileNumber: '9845022334',
        addedBy: 'Manual',
        primaryContact: false,
        status: 'Active',
      },
      { ...saved, primaryContact: false, status: 'Inactive' },
    ],
  ],
  ['an edit that removes all', editedItems([], [saved]), [{ ...saved, status: 'Inactive' }]],
  ['an edit that changes nothing', editedItems([saved], [saved]), [saved]],
])('%s', (_name, items, sent) => {
  expect(JSON.parse(JSON.stringify(items))).toStrictEqual(sent);
});

test('a fourth contact is not taken, and a number of the list leaves it', () => {
  const three = [book, typed, saved];
  expect(toggled(three, { name: 'Rohan Das', mobileNumber: '1' })).toBeUndefined();
  expect(toggled(three, { name: 'Another name', mobileNumber: '98' })).toEqual([book, typed]);
});

test('the primary contact stands first, and the others keep their order', () => {
  const names = ['a', 'b', 'c'].map((name) => ({ name, mobileNumber: name, primaryContact: name === 'c' }));
  expect(primaryFirst(names).map(({ name }) => name)).toEqual(['c', 'a', 'b']);
});
