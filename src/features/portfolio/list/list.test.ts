import type { Policy, PolicySummary } from '@/api/types/policies';
import { durationText } from '@/common/rules/policies';
import { ownSections } from '../own/sections';
import { categoryNamed, listedPolicies } from './rows';
import { calculateDueDate, cardFigures } from './texts';

const policy = (categoryName: string, subCategoryName: string, more: Partial<Policy> = {}): Policy => ({
  policyId: `${subCategoryName} ${more.status ?? ''}`,
  categoryName,
  subCategoryName,
  sumInsuredFormatted: '5,00,000',
  startDate: '01/02/2020',
  ...more,
});

test.each([
  ['Life', 'Term Life', 'Sum Assured', '₹ 5,00,000'],
  ['Life', 'Retirement Plan', 'Start date', '01/02/2020'],
  ['Life', 'Hospicash', 'Daily cash allowance', '₹ 5,00,000'],
  ['Health', 'Health', 'Sum Insured', '₹ 5,00,000'],
  ['Motor', 'Car', 'IDV', 'N/A'],
])('%s, %s: the first figure of a card', (category, subCategory, label, value) => {
  expect(cardFigures(policy(category, subCategory))[0]).toEqual([label, value]);
});

test('a bill’s due line counts days from today, and what is no date stands as it came', () => {
  const today = new Date(2026, 0, 10).getTime();
  expect(calculateDueDate('2026-01-12T00:00:00', today)).toBe('Due in 2 days (Jan 12, 2026)');
  expect(calculateDueDate('2026-01-08T00:00:00', today)).toBe('Due in -2 days (Jan 8, 2026)');
  expect(calculateDueDate('soon', today)).toBe('soon');
});

test('a policy’s period has both its days, and what is no date stands as it came', () => {
  const term = { policyTerm: '1 Year', startDate: '11/02/2025', endDate: '22/02/2026' };
  expect(durationText(policy('Health', 'Health', term))).toBe('11th Feb 2025 - 22nd Feb 2026');
  expect(durationText(policy('Health', 'Health', { ...term, endDate: 'open' }))).toBe('11th Feb 2025 - open');
  // A 0 would be drawn, which phones don't bear outside a text.
  expect(durationText(policy('Health', 'Health', { ...term, policyTerm: 0 }))).toBe('');
});

const statuses = ['upcoming', 'inforce', 'lapsed', 'paid_up', 'unheard of'];
const summary: PolicySummary = {
  categoryWiseData: [
    {
      categoryName: 'Life',
      subCategoryWiseData: [
        { subCategoryName: 'Term Life', policyWiseData: statuses.map((status) => policy('', '', { status })) },
      ],
    },
    { categoryName: 'Motor', subCategoryWiseData: null },
  ],
};

test('a list holds the policies of its category and its tab, and upcoming ones apart', () => {
  const listed = (name: string | undefined, tab: 'active' | 'inactive') => {
    const { policies, upcoming } = listedPolicies(summary, categoryNamed(summary, name), tab);
    return [policies.map(({ status }) => status), upcoming.length];
  };
  expect(listed(undefined, 'active')).toEqual([['inforce', 'paid_up'], 1]);
  expect(listed('life ', 'inactive')).toEqual([['lapsed'], 0]);
  expect(listed('MOTOR', 'active')).toEqual([[], 0]);
  expect(listed('Crop', 'active')).toEqual([[], 0]);
});

test('the own page is empty only for a user who has nothing at all', () => {
  const corporate = { productTypeWiseData: [{ productType: 'GROUP_HEALTH' as const }] };
  const none = { categoryWiseData: [], aggregationSummary: { inActivePolicyCount: 0, upcomingPolicyCount: 0 } };
  expect(ownSections(none, 0)).toMatchObject({ isEmpty: true, hasTotals: false });
  expect(ownSections(none, 1)).toMatchObject({ isEmpty: false });
  expect(ownSections({ ...none, groupPolicyData: corporate }, 0)).toMatchObject({
    isEmpty: false,
    isCorporateOpen: true,
  });
  // One upcoming policy, and every category has its card.
  const upcoming = { ...summary, aggregationSummary: { upcomingPolicyCount: 1 } };
  expect(ownSections(upcoming, 0).categories).toHaveLength(2);
  expect(ownSections(summary, 0).categories).toHaveLength(0);
});
