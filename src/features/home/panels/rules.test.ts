import type { Policy } from '@/api/types/policies';
import { cardCounts } from './cardCounts';
import { coverCards, coverTexts, filledSegments } from './coverTexts';
import { explainedPolicies, isReady, shownCounts } from './explained/policies';
import { type PolicyItem, pictureOf, policyItemsOf, policyTexts } from './policies/texts';

test('the bar of a cover fills by whole tenths', () => {
  expect([undefined, -5, 9, 45, 75, 90, 100, 130].map(filledSegments)).toEqual([0, 0, 0, 4, 7, 9, 10, 10]);
});

test('no coverage is marked, one that nobody worked out is not', () => {
  expect(coverTexts({ coveragePercent: 0 }, 'cover')).toMatchObject({ value: '0%', isZero: true });
  expect(coverTexts(undefined, 'cover')).toMatchObject({ value: '0%', caption: 'covered', isZero: false });
  expect(coverTexts({ extraCoverageRequiredString: '₹ 5 L' }, 'gap')).toMatchObject({ value: '₹ 5 L', caption: 'gap' });
  const homes = [{ homeCoverResponse: {} }, { homeCoverResponse: null }].map(
    (report) => coverCards(report)[2]!.headerText,
  );
  expect(homes).toEqual(['Home', 'Home Content']);
});

test('the policies of an employer follow the own ones', () => {
  const policies = policyItemsOf({
    showPolicyCards: true,
    categoryWiseData: [
      { categoryName: 'Health' },
      {
        categoryName: 'Life',
        categoryId: 1,
        subCategoryWiseData: [{ subCategoryName: 'Term Life', policyWiseData: [{ policyId: 1 }] }],
      },
    ],
    groupPolicyData: {
      productTypeWiseData: [
        { productType: 'GROUP_HEALTH', productTypeDisplayName: 'Group Health', policyWiseData: [{ policyId: 2 }] },
        { productType: 'GROUP_TERM' },
      ],
    },
  });
  expect(policies).toMatchObject([
    { policyId: 1, categoryId: 1, categoryName: 'Life', subCategoryName: 'Term Life' },
    { policyId: 2, categoryId: 0, subCategoryName: 'Group Health', productType: 'GROUP_HEALTH' },
  ]);
});

test.each<[item: PolicyItem, rows: string[], plan: string]>([
  [
    { categoryId: 1, sumInsuredFormatted: '10', premiumFormatted: '2', endDate: '05/03/2026', planName: 'Plus' },
    ['Sum Assured ₹ 10', 'Premium ₹ 2/-', 'Expires on 5 Mar ‘26'],
    'Plus',
  ],
  [
    { categoryId: 2, subCategoryName: 'Hospicash', endDate: 'soon' },
    ['Sum Insured ₹ ', 'Premium ₹ /-', 'Expires on soon'],
    'N/A',
  ],
  [
    { categoryId: 8, subCategoryName: 'Hospicash', sumInsuredFormatted: '500' },
    ['Daily cash allowance ₹ 500', 'Premium ₹ /-', 'Expires on '],
    'N/A',
  ],
  [
    { categoryId: 3, motor: { insuredDeclaredValue: '7,00,000', planType: 'Third Party' }, planName: 'Drive' },
    ['IDV ₹ 7,00,000', 'Premium ₹ /-', 'Expires on '],
    'Third Party',
  ],
  [
    { policyId: 9, categoryId: 0, productType: 'GROUP_HEALTH', sumInsured: 500000, startDate: '01/04/2026' },
    ['Sum Insured 500000', 'Policy number ', 'Start date 1 Apr ‘26'],
    'N/A',
  ],
  [
    { policyId: 9, categoryId: 2, isGroupPolicy: true, productType: 'GROUP_TERM', policyNumber: 'G1' },
    ['Sum Assured ', 'Policy number G1', 'Start date '],
    'N/A',
  ],
])('a policy card says what fits its kind: %j', (item, rows, plan) => {
  const texts = policyTexts(item);
  expect(texts.rows.map((row) => row.join(' '))).toEqual(rows);
  expect(texts.plan).toBe(plan);
});

test('policies that can be read about come first, and of them health, life and motor', () => {
  const held = (categoryName: string, insurerDetails: Policy['insurerDetails'] = { knowYourPolicy: true }) => ({
    categoryName,
    subCategoryWiseData: [{ policyWiseData: [{ policyId: categoryName, insurerDetails }] }],
  });
  const categoryWiseData = [
    held('Motor'),
    held('Travel'),
    held('Health', null),
    held('Life'),
    { categoryName: 'Home' },
  ];
  const names = explainedPolicies({ categoryWiseData }).map(({ policyId }) => policyId);
  expect(names).toEqual(['Life', 'Motor', 'Travel', 'Health']);
});

test('a template opens the explanation of every policy but a vehicle’s, and brings its own counts', () => {
  const insurerDetails = { kypTemplateDataAvailable: true, coverageCount: 12, benefitsCount: 3 };
  expect(isReady({ policyId: 1, categoryName: 'Health', insurerDetails })).toBe(true);
  expect(isReady({ policyId: 1, categoryName: 'Motor', insurerDetails })).toBe(false);
  expect(shownCounts(insurerDetails)).toEqual({ benefits: 12, drawbacks: '' });
  expect(shownCounts({ knowYourPolicy: true, benefitsCount: 3 })).toEqual({ benefits: 3, drawbacks: 0 });
});

test('a vehicle stands on its card where there is a picture of it', () => {
  const motor = { modelImageUrl: 'model.png' };
  expect(pictureOf({ categoryId: 3, motor, homePageLogo: 'logo.svg' })).toBe('model.png');
  expect(pictureOf({ categoryId: 1, motor, homePageLogo: 'logo.svg' })).toBe('logo.svg');
});

test('bank cards are counted by their type, with and without insurance', () => {
  const cards = [{ cardType: 'Credit', insuranceAdded: true }, { cardType: 'Credit' }, { cardType: 'Debit' }, {}];
  expect(cardCounts(cards)).toEqual({
    CC_added_count: 2,
    CC_with_insurance_count: 1,
    CC_without_insurance_count: 1,
    DC_added_count: 1,
    DC_with_insurance_count: 0,
    DC_without_insurance_count: 1,
  });
});
