import type { Policy } from '@/api/types/policies';
import { coverLabel, findGroupPolicy, formatIndianNumber, groupSections } from './group/rules';
import { coverOf, findPolicy, premiumText } from './rules';

const sum = { sumInsuredFormatted: '5,00,000' };

test.each([
  // Here life comes before Hospicash, which other lists ask for first.
  [{ categoryName: 'Life', subCategoryName: 'Hospicash', policy: sum }, 'Sum Assured :', '₹ 5,00,000'],
  [{ categoryName: 'Health', subCategoryName: 'Hospicash', policy: sum }, 'Daily cash allowance :', '₹ 5,00,000'],
  [{ categoryName: 'General', policy: {} }, 'Sum Insured :', 'N/A'],
  [{ policy: sum }, 'Sum Insured :', '₹ 5,00,000'],
  [{ categoryName: 'Motor', policy: sum }, 'IDV :', 'N/A'],
  [
    { categoryName: 'Motor', policy: { motor: { insuredDeclaredValue: 0, insuredDeclaredValueFormatted: '0' } } },
    'IDV :',
    'N/A',
  ],
])('the cover of %j is %s %s', (view, label, value) => {
  expect(coverOf(view)).toEqual([label, value]);
});

test('a policy is found by the id of a link, under the last sub-category that holds it', () => {
  const row = (subCategoryName: string, planName: string) => ({
    subCategoryName,
    policyWiseData: [{ policyId: 7, planName } as Policy],
  });
  const categories = [
    { categoryName: 'Life', subCategoryWiseData: null },
    { categoryName: 'Health', subCategoryWiseData: [row('Health', 'first'), row('Hospicash', 'last')] },
    { categoryName: 'Motor', subCategoryWiseData: [{ subCategoryName: 'Car', policyWiseData: null }] },
  ];
  expect(findPolicy(categories, '7')).toMatchObject({ subCategoryName: 'Hospicash', policy: { planName: 'last' } });
  expect([findPolicy(categories, 'x'), findPolicy(categories, undefined), findPolicy(null, 7)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('amounts have the form of their screen', () => {
  expect([premiumText(100_000), premiumText(0)]).toEqual(['₹ 100,000', '']);
  expect([999, 1000, 1250, 99_999, 125_000, 9_999_999, 15_000_000].map(formatIndianNumber)).toEqual([
    '999',
    '1 K',
    '1.3 K',
    '100 K',
    '1.3 L',
    '100 L',
    '1.5 Cr',
  ]);
});

test('the policy of an event names no employee, and the last product that holds an id counts', () => {
  const headings = (policy: object) => groupSections(policy, 'GROUP_TERM').map(({ heading }) => heading);
  expect(headings({ corporateEventType: 'Marathon' })).toEqual(['Policy details', 'Insured member details']);
  expect(headings({})).toContain('Employee details');
  expect(['GROUP_TERM', 'GROUP_HEALTH', undefined].map(coverLabel)).toEqual([
    'Sum Assured',
    'Sum Insured',
    'Sum Insured',
  ]);
  const productTypeWiseData = (['GROUP_HEALTH', 'GROUP_TERM'] as const).map((productType) => ({
    productType,
    policyWiseData: [{ policyId: 5, planName: productType }],
  }));
  expect(findGroupPolicy({ productTypeWiseData }, '5')?.planName).toBe('GROUP_TERM');
});
