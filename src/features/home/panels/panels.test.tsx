/*
 * Runs the home panels against the app's store, with navigation, analytics and the family sheet
 * replaced by recorders. Routes and events land in one shared list, so a test can check their
 * order relative to each other as well as their contents. A typical test puts a saved model in the
 * store, renders a panel, presses a text and compares the list. The recorders are emptied before
 * each test, but the store isn't: every rendering through the helper overwrites the dashboard data
 * left by the one before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import type { DashBoardModalProps } from '@/features/family';
import { action, StoreProvider, store } from '@/store';
import { OverlayHost } from '@/ui/Overlay';
import type { SavedHomeModel, TopFeatureKey } from '../topFeatures/table';
import { AccessKey } from './AccessKey';
import { Cards } from './Cards';
import { FamilyPortfolio } from './FamilyPortfolio';
import { KypPortfolio } from './KypPortfolio';
import { Nivora } from './Nivora';
import { RiskShortDetail } from './RiskShortDetail';
import { SelfPortfolio } from './SelfPortfolio';
import { StaticContent } from './StaticContent';

/** What the app did, in order: events by name and attributes, and routes by name and parameters. */
const mockSteps: unknown[][] = [];
/**
 * Props from the latest render of the mocked member sheet, or undefined if it hasn't rendered
 * since the last reset. Jest hoists the mock factories above the imports and lets them refer to
 * outside variables only when the names begin with mock, so these two must keep that prefix.
 */
const mockMemberSheet: { props?: DashBoardModalProps } = {};

// Only useNavigation is replaced; the rest of the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The arguments are stored as one array, so navigate('A', b) is recorded as ['A', b].
  useNavigation: () => ({ navigate: (...step: unknown[]) => mockSteps.push(step) }),
}));
// Pushes to the same list as navigate. The void discards the new length that push returns.
jest.mock('@/platform/analytics', () => ({ callTrackEvent: jest.fn((...step) => void mockSteps.push(step)) }));
jest.mock('@/features/family', () => ({
  // Draws nothing and keeps its props, so that a test can call the callbacks itself, in whatever
  // order it likes.
  DashBoardModal(props: DashBoardModalProps) {
    mockMemberSheet.props = props;
    return null;
  },
}));

/**
 * Wraps a single policy in the nesting of the saved model: category, sub-category, policies. The
 * sub-category is Term Life whatever the category, which is why that name turns up in the expected
 * route to the policy details.
 */
const listed = (categoryName: string, categoryId: number, policy: object) => ({
  categoryName,
  categoryId,
  subCategoryWiseData: [{ subCategoryName: 'Term Life', policyWiseData: [policy] }],
});
/**
 * Has neither knowYourPolicy nor a template, so its card among the explained policies is disabled,
 * and pressing it must record nothing.
 */
const life = { policyId: 401, planName: 'Plus', premiumFormatted: '100', insurerDetails: { name: 'Nilgiri' } };
/**
 * Ready to be read. It has no drawbacksCount, so the event is expected to report 0 drawbacks
 * beside the 4 benefits.
 */
const explained = { policyId: 402, insurerDetails: { name: 'Deccan', knowYourPolicy: true, benefitsCount: 4 } };

/**
 * Many expected values below are worked out from this model, so a change here needs a change
 * there. One premium is a string with a comma and the other a number, to be added up as 1200 + 300
 * = 1500. The member whose relation is dummy adds nothing to either total. The cast is needed
 * because only part of the real type is filled in.
 */
const model = {
  selfPortfolio: {
    showPolicyCards: true,
    showAggregation: true,
    categoryWiseData: [listed('Life', 1, life)],
    groupPolicyData: {
      productTypeWiseData: [{ productType: 'GROUP_TERM', policyWiseData: [{ policyId: 9, corporateName: 'Tarka' }] }],
    },
    aggregationSummary: {
      categoryWiseYearlyPremium: [{ category: 'Car insurance', subCategoryName: 'Car' }, { category: 'Group Term' }],
    },
  },
  familyPortfolio: {
    count: 3,
    policyData: [
      { familyMemberId: 1, name: 'Rohan', relation: 'Spouse', policyCount: 3, totalPremium: '1,200' },
      { familyMemberId: 2, name: 'Meera', relation: 'Daughter', totalPremium: 300 },
      { relation: 'dummy', name: 'Nobody' },
    ],
  },
  accessKey: {
    totalPolicyCount: 5,
    totalSharedPolicyCount: 2,
    familyDetailsList: [
      {
        familyId: 1,
        name: 'Rohan',
        relation: 'Spouse',
        accessKeyShared: true,
        policySharedCount: 2,
        totalPolicyCount: 5,
      },
      { familyId: 2, name: 'Meera', profileUrl: 'meera.png' },
      { familyId: 3, name: 'Suresh', status: 'Disabled' },
      { familyId: 4, name: 'Anil', status: 'Disabled', accessKeyShared: true },
    ],
  },
  calculator: { overallCoveragePercent: 46 },
  knowYourPolicy: { policyCount: 2, categoryWiseData: [listed('Health', 2, explained), listed('Life', 1, life)] },
  cards: { count: 2, cardDetails: [{ cardId: 7, cardName: 'Voyager', cardType: 'Credit' }] },
} as unknown as SavedHomeModel;

/**
 * The cast lets a test store partial, empty or null data that the action's type would refuse.
 */
const load = (dashboardData: unknown) =>
  store.dispatch(
    action.homeAction.stateChange({ dashboardData } as Parameters<typeof action.homeAction.stateChange>[0]),
  );

/**
 * Fills the store before rendering, so the first render already sees the data. A test that changes
 * the data later calls load itself, inside act.
 */
function show(Panel: ComponentType, data: unknown = model) {
  load(data);
  render(
    <StoreProvider>
      <Panel />
      <OverlayHost />
    </StoreProvider>,
  );
  // Cards beyond the edge of the window come once its size is known.
  for (const strip of screen.UNSAFE_queryAllByType(ScrollView)) {
    // The tests have no real layout, so sizes are reported by hand: a window 750 wide over content
    // 2000 wide.
    fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 750, height: 200 } } });
    fireEvent(strip, 'contentSizeChange', 2000, 200);
  }
  // Timers are fake, so work that a panel has scheduled runs only when time is moved on here. The
  // act call applies the resulting updates before the test looks at the screen.
  act(() => jest.advanceTimersByTime(200));
}

beforeEach(() => {
  // Must come before show, which advances the fake clock.
  jest.useFakeTimers();
  // Empties the array in place, since the mocks push to this very array.
  mockSteps.length = 0;
  mockMemberSheet.props = undefined;
});
afterEach(() => jest.useRealTimers());

/**
 * The keys serve as names in the test tables, and the last loop over panels runs through all of
 * them. A panel added here is also tested with incomplete models.
 */
const panels = { SelfPortfolio, FamilyPortfolio, AccessKey, Nivora, KypPortfolio, Cards };
type PanelName = keyof typeof panels;

const toPortfolio = (selected: string) => ['Dashboard', { screen: 'Portfolio', params: { selected } }];
/**
 * Leaves the params key out when none are given, but keeps an empty object: toEqual tells a route
 * without params from one with {}.
 */
const to = (route: string, name: string, params?: object) => [
  route,
  params ? { screen: name, params } : { screen: name },
];
/**
 * The route that CategoryCard takes for a category that isn't a group one, with the user as the
 * holder.
 */
const policyList = (categoryName: string, subCategory: string) =>
  to('InsuranceNavigator', 'Policy', {
    familyMemberId: null,
    categoryName,
    subCategory,
    userDetails: { name: '', relation: 'Self', profilePic: '', familyMemberLabel: '' },
  });

// Each row names a panel, the text to press and everything that must follow, in order. Suresh and
// Anil are both disabled, but Anil's access key is shared and he leads to the landing page, so
// sharing outranks the status. Rohan's 3 unshared policies are his 5 in total less the 2 shared.
test.each<[PanelName, text: string, steps: unknown[][]]>([
  [
    'SelfPortfolio',
    'View your portfolio',
    [['Portfolio_intent_HP', { Portfolio_TS: true }], toPortfolio('MyPortfolio')],
  ],
  [
    'SelfPortfolio',
    'Nilgiri',
    [
      to('InsuranceNavigator', 'PolicyDetails', {
        familyMemberId: null,
        policyId: 401,
        categoryName: 'Life',
        subCategoryName: 'Term Life',
      }),
    ],
  ],
  ['SelfPortfolio', 'Tarka', [['Portfolio_intent_HP', { Portfolio_TS: true }], toPortfolio('MyPortfolio')]],
  ['SelfPortfolio', 'Car insurance', [policyList('Car ', 'Car')]],
  ['SelfPortfolio', 'Group Term', [toPortfolio('MyPortfolio')]],
  ['FamilyPortfolio', 'Family portfolio', [['FM_intent_HP', { FM_TS: true }], toPortfolio('Family')]],
  [
    'FamilyPortfolio',
    'Rohan',
    [
      ['FM_explored', { FM_relation: 'Spouse', FM_policy_count: 3, FM_premium: '1,200' }],
      to('InsuranceNavigator', 'Policy', {
        familyMemberId: 1,
        categoryName: 'All',
        userDetails: { name: 'Rohan', relation: 'Spouse', profilePic: undefined, familyMemberLabel: undefined },
      }),
    ],
  ],
  ['FamilyPortfolio', 'Meera', [['Add_policy_intent_HP', { FM_TS: true }], to('AddPolicy', 'Home', {})]],
  ['AccessKey', 'Family portfolio', [['FM_intent_HP', { FM_TS: true }], toPortfolio('Family')]],
  [
    'AccessKey',
    'Rohan',
    [
      to('AccessKey', 'LandingPageAccessKey'),
      [
        'AK_explored',
        {
          AK_status: true,
          AK_FM_relation: 'Spouse',
          AK_FM_share_count: 2,
          AK_FM_not_share_count: 3,
          AK_total_policy: 5,
        },
      ],
    ],
  ],
  [
    'AccessKey',
    'Meera',
    [
      to('AccessKey', 'GrantAccessKey', {
        memberItem: { familyId: 2, name: 'Meera', profileUrl: 'meera.png', photoLink: 'meera.png', familyMemberId: 2 },
      }),
      ['AK_intent_HP', { AK_TS: true }],
    ],
  ],
  [
    'AccessKey',
    'Suresh',
    [
      to('AccessKey', 'DisabledMembers', {
        familyPolicyDetails: { familyId: 3, name: 'Suresh', status: 'Disabled' },
        familyMemberId: 3,
      }),
      ['AK_intent_HP', { AK_TS: true }],
    ],
  ],
  ['AccessKey', 'Anil', [to('AccessKey', 'LandingPageAccessKey'), ['AK_explored', expect.anything()]]],
  [
    'Nivora',
    'Recalculate',
    [
      ['NivoraScreen', { fromOB: true }],
      ['Nivora_recalc_HP', { Nivora_TS: true }],
    ],
  ],
  [
    'Nivora',
    'See report',
    [
      ['NivoraReportOnboard', { fromOB: true }],
      ['Nivora_view_report_HP', { Nivora_TS: true, Risk_percentage: 46, Risk_level: 'Risk' }],
    ],
  ],
  [
    'KypPortfolio',
    'Explore More',
    [to('InsuranceNavigator', 'KnowYourPolicy', {}), ['KYP_intent_HP', { KYP_TS: true }]],
  ],
  [
    'KypPortfolio',
    'Deccan',
    [
      [
        'KYP_details',
        {
          Kyp_policy_id: 402,
          Kyp_read: true,
          Kyp_number_of_benefits: 4,
          Kyp_number_of_drawbacks: 0,
          Kyp_policy_category: 'Health',
        },
      ],
    ],
  ],
  ['KypPortfolio', 'Nilgiri', []],
  ['Cards', 'View all Cards', [to('CreditCard', 'CardListHome'), ['IOC_intent_HP', { IOC_TS: true }]]],
  ['Cards', 'Add card', [to('CreditCard', 'AddCreditCard', {})]],
  ['Cards', 'Voyager', [to('CreditCard', 'CreditCardHome', { cardId: 7 })]],
])('%s: "%s" leads on', (name, text, steps) => {
  show(panels[name]);
  // Some panels log a summary as soon as they render. Clearing the list here leaves only what the
  // press causes.
  mockSteps.length = 0;
  fireEvent.press(screen.getByText(text));
  expect(mockSteps).toEqual(steps);
});

// The family teaser isn't in this table because it opens a sheet instead of navigating, which the
// next test covers. The one for know_your_policy has no button to press.
test.each<[TopFeatureKey, text: string, steps: unknown[][]]>([
  [
    'portfolio',
    'Generate your portfolio',
    [['Add_policy_intent_HP', { Portfolio_TS: true }], to('AddPolicy', 'Home', {})],
  ],
  [
    'risk',
    'Calculate your risk',
    [
      ['Nivora_intent_HP', { Nivora_TS: true }],
      ['NivoraScreen', { fromOB: true }],
    ],
  ],
  ['family_share', 'Share access', [to('AccessKey', 'ShareAccesskey'), ['AK_intent_HP', { AK_TS: true }]]],
  ['cards', 'Find card', [to('CreditCard', 'AddCreditCard', {})]],
])('without data, %s starts with "%s"', (contentType, text, steps) => {
  show(() => <StaticContent contentType={contentType} />);
  fireEvent.press(screen.getByText(text));
  // The list isn't cleared after rendering, so this also proves that a teaser records nothing
  // before it is pressed.
  expect(mockSteps).toEqual(steps);
});

// The panel and the teaser each hold the state of their own sheet, so both are put through the
// same steps.
test.each<[where: string, Panel: ComponentType, button: string]>([
  ['the panel', FamilyPortfolio, 'Add family members'],
  ['the teaser', () => <StaticContent contentType="family" />, 'Add family member'],
])('the member sheet of %s stays closed when it asks twice to be closed', (_, Panel, button) => {
  show(Panel);
  fireEvent.press(screen.getByText(button));
  // Keeps the callbacks of the open sheet, because the recorder is reset below while they are
  // still to be called.
  const sheet = mockMemberSheet.props;
  expect(sheet?.modalVisible).toBe(true);
  act(() => sheet?.grantAccessKey?.({} as never));
  // From here on, any new render of the sheet would fill the props again and give itself away.
  mockMemberSheet.props = undefined;
  // The sheet is already closed at this point. A handler that flipped the current state would open
  // it again on this call. Each call has its own act, so that its update is rendered before the
  // next one.
  act(() => sheet?.toggleModal());
  act(() => sheet?.toggleModal());
  expect(mockMemberSheet.props).toBeUndefined();
});

test('each panel logs once what it holds, and again only when its count changes', () => {
  show(() => (
    <>
      <FamilyPortfolio />
      <AccessKey />
      <KypPortfolio />
      <Cards />
    </>
  ));
  // Premiums make 1200 + 300 = 1500. Rohan and Anil have a shared key, Meera and Suresh don't,
  // hence 2 and 2. One of the two policies has an explanation, hence 1 and 1.
  const summaries = [
    ['FM_details', { FM_added_count: 3, FM_total_policy_count: 3, FM_total_premium: 1500 }],
    ['AK_details', { AK_policy_shared: 2, AK_total_policy: 5, AK_FM_share_count: 2, AK_FM_not_share_count: 2 }],
    ['KYP_status', { Kyp_avail_count: 1, Kyp_not_avail_count: 1 }],
    ['IOC_details', expect.objectContaining({ CC_added_count: 1, IOC_total_count: 2 })],
  ];
  expect(mockSteps).toEqual(summaries);
  // The clone has equal contents but new object identities, so an effect that depended on the
  // objects themselves would log again and make the list longer than four.
  act(() => void load(structuredClone(model)));
  expect(mockSteps).toHaveLength(4);
  // Only the cards change. Their details are missing now, so no credit card is counted, while the
  // total follows the new count of 3.
  act(() => void load({ ...model, cards: { count: 3 } }));
  expect(mockSteps[4]).toEqual(['IOC_details', expect.objectContaining({ CC_added_count: 0, IOC_total_count: 3 })]);
});

// The policy keeps its id, 401, while its premium and end date change, so a card that redrew only
// for a new id would go on showing 100.
test('a renewed policy shows its new premium under its old id', () => {
  show(SelfPortfolio);
  expect(screen.getByText('₹ 100/-')).toBeTruthy();
  // The end date is written day first: 05/03 must appear as 5 Mar.
  const renewed = { ...life, premiumFormatted: '120', endDate: '05/03/2027' };
  const selfPortfolio = { ...model?.selfPortfolio, categoryWiseData: [listed('Life', 1, renewed)] };
  act(() => void load({ ...model, selfPortfolio }));
  expect(screen.getByText('₹ 120/-')).toBeTruthy();
  expect(screen.getByText('5 Mar ‘27')).toBeTruthy();
});

/**
 * The containers are there but the fields inside are missing, down to a policy that is an empty
 * object. This reaches code that a null at the top would skip.
 */
const bare = {
  selfPortfolio: {
    showPolicyCards: true,
    showAggregation: true,
    categoryWiseData: [{}, { subCategoryWiseData: [{ policyWiseData: [{}, { categoryId: 3 }] }] }],
    aggregationSummary: { categoryWiseYearlyPremium: [{}] },
  },
  familyPortfolio: { count: 1, policyData: [{}] },
  accessKey: { familyDetailsList: [{}] },
  calculator: {},
  knowYourPolicy: { policyCount: 1, categoryWiseData: [{}, { subCategoryWiseData: [{}, { policyWiseData: [{}] }] }] },
  cards: { count: 1, cardDetails: [{}] },
};
/**
 * The same keys as the bare model, each set to null.
 */
const empty = Object.fromEntries(Object.keys(bare).map((name) => [name, null]));

test.each(Object.keys(panels) as PanelName[])('%s survives a saved model that lacks its fields', (name) => {
  for (const data of [null, {}, empty, bare]) {
    show(panels[name], data);
    // Having at least one button shows that the panel drew something usable and not merely that it
    // didn't throw.
    expect(screen.getAllByRole('button').length).toBeGreaterThan(0);
    // The next round renders anew, and a panel left mounted could supply the button it is looking
    // for.
    screen.unmount();
  }
});

// A coverage of 0 is a real result and reads as high risk, while null means that none is known.
// The 45.5 must appear unrounded.
test.each([
  [0, ['0%', 'High Risk']],
  [45.5, ['45.5%', '']],
  [null, ['Risk', 'unknown']],
])('the risk tile shows a coverage of %p', (overallCoveragePercent, texts) => {
  show(() => <RiskShortDetail isSelected={false} />, { calculator: { overallCoveragePercent } });
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});
