/*
 * Pins the dashboard's rules with tables of cases: which totals the ticker shows, which tiles
 * follow from them and in what order, which imports stay, and what state a summary means. In the
 * first table each total goes through two functions, because they treat zeros differently.
 */
import type { CategoryTotal, PolicySummary } from '@/common/records/policies';
import { coversOf, isInTicker, stateOf, syncCardsOf } from './rules';

/**
 * The catalogue. Categories in which nothing is held are appended in this order, after the
 * member's own covers.
 */
const categories = ['Motor', 'Health'].map((name, id) => ({ id, name, subcategories: [] }));

// A zero is written differently for the header, the family's cards and the imports.
test.each<[CategoryTotal, inTicker: boolean, cards: (string | undefined)[]]>([
  [{ category: 'Motor', insuredDeclaredValue: '6,40,000' }, true, ['Motor 6,40,000', 'Health +']],
  [{ category: 'Motor', insuredDeclaredValue: 640000 }, true, ['Motor 6,40,000', 'Health +']],
  [{ category: 'Motor', insuredDeclaredValue: '0.0' }, false, ['Motor +', 'Health +']],
  [{ category: 'Motor', insuredDeclaredValue: '0' }, false, ['Motor 0', 'Motor +', 'Health +']],
  [{ category: 'Motor' }, true, ['Motor +', 'Health +']],
  [{ category: 'Health', sumInsured: '5,00,000' }, true, ['Health 5,00,000', 'Motor +']],
  [{ category: 'Health', sumInsured: '500000.0', insuredDeclaredValue: '0.0' }, false, ['Health 500000.0', 'Motor +']],
  [{ category: 'Health', sumInsured: '0' }, false, ['Motor +', 'Health +']],
  [{ category: 'Health', sumInsured: '0.00' }, false, ['Motor +', 'Health +']],
  [{ category: 'Health', sumInsured: 'On request' }, true, ['Health +', 'Motor +', 'Health +']],
  [{ category: 'Group Term', sumInsured: '0.00' }, true, ['Motor +', 'Health +']],
])('%j', (total, inTicker, cards) => {
  expect(isInTicker(total)).toBe(inTicker);
  // A tile without an amount is written as +. A motor value of '0' gives both 'Motor 0' and 'Motor
  // +', since a zero is drawn but does not count as held.
  const drawn = coversOf([total], categories).map(({ category, amount }) => `${category} ${amount ?? '+'}`);
  expect(drawn).toEqual(cards);
});

test('an import is shown unless it brought nothing at all', () => {
  const carouselData = [
    { type: 'Verify', policyAddedToVerify: 0, policyRejected: null },
    { type: 'Verify', policyAddedToVerify: 0, policyRejected: 3 },
    { type: 'Verify', policyAddedToVerify: 2 },
    { type: 'ZeroSync', policyAddedToVerify: 0 },
  ];
  // Only the first entry goes: Number(null) is 0, so neither count is above zero. The last has a
  // zero too, but stays because its type is not Verify.
  expect(syncCardsOf({ policyPending: { carouselData } })).toEqual(carouselData.slice(1));
});

/**
 * Passes as empty because the count is exactly 0, groupPolicyData is exactly null and the source
 * list exists without entries. The rows that spread it replace one field each.
 */
const bare: PolicySummary = {
  aggregationSummary: { activePolicyCount: 0 },
  groupPolicyData: null,
  policyPending: { sourceWiseData: [] },
};

test.each<[PolicySummary | null, ReturnType<typeof stateOf>]>([
  [bare, 'empty'],
  [{ ...bare, aggregationSummary: { activePolicyCount: 0, upcomingPolicyCount: 2 } }, 'portfolio'],
  [{ ...bare, policyPending: { sourceWiseData: [], emailIdNoEmailsFound: ['a@b.example'] } }, 'portfolio'],
  [{ ...bare, policyPending: { sourceWiseData: [{ source: 'Email' }] } }, 'building'],
  // What is missing is not empty.
  [{ ...bare, aggregationSummary: {} }, 'portfolio'],
  [{ ...bare, groupPolicyData: undefined }, 'portfolio'],
  [{ ...bare, policyPending: {} }, 'portfolio'],
  [null, 'portfolio'],
])('%j is %s', (summary, state) => expect(stateOf(summary)).toBe(state));
