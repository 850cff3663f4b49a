import { lookOf } from './FeatureCard';
import { missingFor } from './LockFeatureContent';
import { type SavedHomeModel, topFeaturesOf } from './table';

const lines = (model: SavedHomeModel) =>
  topFeaturesOf(model).map(({ middleContent, bottomSuffix }) => [middleContent, bottomSuffix].join(' ').trim());
const marked = (model: SavedHomeModel, what: 'hasData' | 'locked') =>
  topFeaturesOf(model)
    .filter((entry) => entry[what])
    .map(({ feature }) => feature);

const nothing = [
  'No policies added',
  'No members added',
  '',
  'No policies shared',
  'No policies added',
  'No cards added',
];

test.each<[string, SavedHomeModel]>([
  ['no model', null],
  ['an empty one', {}],
  [
    'one of null records',
    { selfPortfolio: null, familyPortfolio: null, accessKey: null, cards: null, lockedFeatures: null },
  ],
  ['one of empty records', { familyPortfolio: {}, accessKey: {}, knowYourPolicy: {}, cards: {} }],
])('a saved home model may lack anything: %s', (_, model) => {
  expect(lines(model)).toEqual(nothing);
  expect(marked(model, 'hasData')).toEqual([]);
  expect(marked(model, 'locked')).toEqual([]);
});

test('the tiles count what the user holds', () => {
  const model = {
    selfPortfolio: { showNoPolicy: false, aggregationSummary: { activePolicyCount: 2, premiumTotal: 66200 } },
    familyPortfolio: { count: 1 },
    calculator: { overallCoveragePercent: 0 },
    accessKey: { totalSharedPolicyCount: 2, totalPolicyCount: 5, familyDetailsList: [{ familyId: 1 }] },
    knowYourPolicy: { policyCount: 3 },
    cards: { count: 4 },
    lockedFeatures: ['kinvara', 'risk', 'cards'],
  } as SavedHomeModel;
  expect(lines(model)).toEqual([
    '₹66200 yearly premium',
    '1 members added',
    '',
    '2 of 5 policies shared',
    '3 policies added',
    '4 cards added',
  ]);
  expect(marked(model, 'hasData')).toHaveLength(6);
  expect(marked(model, 'locked')).toEqual(['family']);
});

test('active policies without a total, in a portfolio that counts as empty', () => {
  const model = {
    selfPortfolio: { showNoPolicy: true, aggregationSummary: { activePolicyCount: 2 } },
  } as SavedHomeModel;
  expect(lines(model)[0]).toBe('₹0 yearly premium');
  expect(marked(model, 'hasData')).toEqual([]);
});

test('only an open feature with data looks selected as a whole', () => {
  const look = (isSelected: boolean, hasData: boolean, locked: boolean) => {
    const { frame, title } = lookOf({ hasData, locked }, isSelected);
    return [frame.backgroundColor, frame.borderColor, title.color];
  };
  const pale = ['#FFF', '#DDE0EE', '#9096A6'];
  expect(look(true, true, false)).toEqual(['#2158FF', '#1E56FF', 'rgba(255, 255, 255, 0.8)']);
  expect(look(true, true, true)).toEqual(pale);
  expect(look(true, false, true)).toEqual(['#FFF', '#1E56FF', '#9096A6']);
  expect(look(false, false, false)).toEqual(pale);
  expect(look(false, true, false)).toEqual(['#FFF', '#DDE0EE', 'rgba(7, 12, 26, 0.80)']);
});

test('sharing waits for a policy first, then for someone to share with', () => {
  const model = (activePolicyCount: number, count: number) =>
    ({ selfPortfolio: { aggregationSummary: { activePolicyCount } }, familyPortfolio: { count } }) as SavedHomeModel;
  expect(missingFor('family_share', {})).toBe('policy');
  expect(missingFor('family_share', model(0, 2))).toBe('policy');
  expect(missingFor('family_share', model(1, 0))).toBe('member');
  expect(missingFor('family_share', model(1, 2))).toBeUndefined();
  expect(missingFor('family', model(1, 2))).toBe('policy');
});
