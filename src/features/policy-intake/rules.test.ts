import { moveClock } from '@/common/clock';
import { policyStatusOf } from '@/common/rules/policies';
import { amountShown, insuredToSend, rupeesOf, yearsText } from './entry/confirmation';
import { withHolder } from './members';
import { shortFileName } from './upload/fileNames';
import { findPolicy, pendingOf } from './view/findPolicy';

test.each([
  ['7.5 L', 750_000, '₹ 7,50,000'],
  ['1 cr', 10_000_000, '₹ 1,00,00,000'],
  ['12500', 12_500, '₹ 12,500'],
  [1234.5, 1234.5, '₹ 1,234.5'],
  ['', Number.NaN, ''],
  ['on request', Number.NaN, 'on request'],
])('the amount %j', (typed, rupees, shown) => {
  expect([rupeesOf(typed), amountShown(typed)]).toEqual([rupees, shown]);
});

test('terms are shown in years', () => {
  expect([1, '3', '0', '2 Years', '', 'whole life'].map(yearsText)).toEqual([
    '1 year',
    '3 years',
    '0 years',
    '2 Years',
    '',
    'whole life years',
  ]);
});

test('the status of a policy follows from its dates', () => {
  moveClock(new Date(2026, 5, 10, 12).getTime() - Date.now());
  const statuses = [
    { startDate: '11/06/2026', policyTerm: '5 Years' },
    { startDate: '09/06/2021', policyTerm: '5 Years' },
    { startDate: '11/06/2021', policyTerm: 5 },
  ].map(policyStatusOf);
  moveClock(0);
  expect(statuses).toEqual(['upcoming', 'lapsed', 'inforce']);
});

test('two people of one name and relation are sent, and the policyholder is insured too', () => {
  const [asha, ravi] = [
    { name: 'Asha', relation: 'Self', fkFamilyMemberId: null },
    { name: 'Ravi', relation: 'Son', fkFamilyMemberId: 7 },
  ];
  expect(insuredToSend([asha, ravi, asha, asha])).toEqual([asha, asha, ravi]);
  const insured = [{ ...asha, isInsured: true, isPrimaryInsured: true }];
  expect(withHolder(insured, ravi)).toEqual([
    { ...ravi, isInsured: true, isPrimaryInsured: true },
    { ...asha, isInsured: true, isPrimaryInsured: false },
  ]);
  // The server's ids are numbers, those of a form texts.
  expect(withHolder([...insured, ravi], { ...ravi, fkFamilyMemberId: '7' })).toHaveLength(2);
});

test('a file name is cut so that its kind can be read', () => {
  expect(
    [
      'policy.pdf',
      'policy_document_2024.pdf',
      'abcdefghijklmnop.pdf',
      'a scan without kind',
      'a longer one without kind',
    ].map(shortFileName),
  ).toEqual([
    'policy.pdf',
    'policy_document...pdf',
    'abcdefghijklmno...pdf',
    'a scan without kind',
    'a longer one wit...',
  ]);
});

test('a policy is found by ids of any type, and a person only among those with something pending', () => {
  const policyWiseData = [{ policyId: 402, planName: 'Gold', insuredDetails: null }];
  const subCategoryWiseData = [{ subCategoryId: 9, subCategoryName: 'Health', policyWiseData }];
  const tree = { categoryWiseData: [{ categoryId: 2, categoryName: 'Health', subCategoryWiseData }] };
  expect(findPolicy(tree, { policyId: '402', categoryId: '2', subCategoryId: '9' })).toMatchObject({
    category: 'Health',
    planName: 'Gold',
    insuredDetails: [],
  });
  expect(findPolicy(tree, { policyId: 402, categoryId: 1, subCategoryId: 9 })).toBeUndefined();
  const people = [
    { name: 'Ravi', policyPending: null },
    { name: 'Savitri', policyPending: tree },
  ];
  expect([pendingOf(people, 0), pendingOf(people, 1), pendingOf(people, undefined)]).toEqual([
    tree,
    undefined,
    undefined,
  ]);
});
