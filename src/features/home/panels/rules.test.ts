import type { Policy } from '@/api/types/policies';
import { getRiskValues } from '@/common/rules/risk';
import { bankText, cardCounts } from '@/ui/creditCards/texts';
import { memberTile } from '@/ui/memberCards/memberTile';
import { coverCards, coverTexts, filledSegments } from './coverTexts';
import { explainedPolicies, isReady, shownCounts } from './explained/policies';
import { convertDate, frequencyText, type PolicyItem, pictureOf, policyItemsOf, policyTexts } from './policies/texts';

test('a coverage between two bands has no name', () => {
  const texts = [0, 45, 45.5, 46, 75, 76, 90, 91, 100, 101, -5, undefined].map(
    (percent) => getRiskValues(percent).text,
  );
  expect(texts).toEqual([
    ...['High Risk', 'High Risk', '', 'Risk', 'Risk', 'Low Risk', 'Low Risk', 'No Risk', 'No Risk'],
    ...['', '', ''],
  ]);
});

test('the tiles of the members follow their number', () => {
  expect(memberTile(1, 360)).toEqual({ width: 336, layout: 'horizontal', height: 122 });
  expect(memberTile(2, 360)).toEqual({ width: 165, layout: 'vertical', height: 192 });
  expect(memberTile(5, 360).width).toBe(152);
  expect(memberTile(3, 436).width).toBe(180);
});

test('the bar of a cover fills by whole tenths', () => {
  expect([undefined, -5, 9, 45, 75, 90, 100, 130].map(filledSegments)).toEqual([0, 0, 0, 4, 7, 9, 10, 10]);
});

test('no coverage is marked, one that nobody worked out is not', () => {
  expect(coverTexts({ coveragePercent: 0 }, 'cover')).toMatchObject({ value: '0%', isZero: true });
  expect(coverTexts(undefined, 'cover')).toMatchObject({ value: '0%', caption: 'covered', isZero: false });
  expect(coverTexts({ extraCoverageRequiredString: '₹ 5 L' }, 'gap')).toMatchObject({ value: '₹ 5 L', caption: 'gap' });
  const homes = [{ homeCoverResponse: {} }, { homeCoverResponse: null }].map(
    (report) => coverCards(report)[2].headerText,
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

test('small texts of a policy card', () => {
  expect(['Quaterly', 'Yearly premium', 'Monthly', ''].map(frequencyText)).toEqual([
    'Quarterly Premium',
    'Yearly premium',
    'Monthly Premium',
    '',
  ]);
  expect(['31/02/2026', undefined].map(convertDate)).toEqual(['31/02/2026', '']);
  const motor = { modelImageUrl: 'model.png' };
  expect(pictureOf({ categoryId: 3, motor, homePageLogo: 'logo.svg' })).toBe('model.png');
  expect(pictureOf({ categoryId: 1, motor, homePageLogo: 'logo.svg' })).toBe('logo.svg');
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

test('the texts and counts of bank cards', () => {
  expect([null, 'B'.repeat(30), 'B'.repeat(31)].map(bankText)).toEqual(['', 'B'.repeat(30), `${'B'.repeat(30)}...`]);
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
