/*
 * Keeps what the home screen shows: its layout, dashboard, stories, testimonials, open modals and
 * load times. Both `stateChange` and `saveCarouselPendingData` pass their payload to `copyGiven`
 * and then to `keepMarks`; they differ in the fields they may write, all of them or just those of
 * the sync data. `reloadHome` only builds a `stateChange` action that sets four load times to 0,
 * so it has no effect until it is dispatched.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  HomeLayout,
  HomeModel,
  HomeSection,
  HomeSync,
  OnboardingConnectorData,
  PendingReview,
  Story,
  Testimonial,
} from '@/api/types/home';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { beginLoad, copyGiven, keepMarks, type Marks } from '../given';

export interface HomeState {
  bottomNavBarCarousel: HomeLayout['bottomNavBarCarousel'];
  /**
   * Starts with the default layout, but a change may set it to null, so readers must cope with
   * both.
   */
  layout: HomeSection[] | null;
  dashboardData: HomeModel;
  carouselPolicyPending: HomeSync['policyPending'];
  policyReviewPending: PendingReview;
  /** Null means "portfolio". */
  selectedTopFeature: string | null;
  storyData: Story[];
  testimonialData: Testimonial[];
  autoVerifyPolicyModalVisible: boolean;
  motorClubModalVisible: boolean;
  touModalVisible: boolean;
  /** The talk-to-us option that is chosen in advance; 0 for none. */
  touCatSelected: number;
  mailIdListVisible: boolean;
  verifiedMailId: string;
  /** A top feature that a link asked for; the switcher applies it and empties the field. */
  selectedFeature: string;
  // Times of the last load in milliseconds. 0 asks for a new load.
  lastCarouselPendingLoaded: number;
  lastDashboardLoaded: number;
  lastCreditScoreLoaded: number;
  lastLayoutLoaded: number;
  lastPolicyReviewDataLoaded: number;
  lastStoryDataLoaded: number;
  lastTestimonialLoaded: number;
  lastOnboardingBannerDataLoaded: number;
  /** See `keepMarks`. */
  marked: Marks;
  /** Seconds between two polls of the sync data. */
  refreshFrequency: number;
  onboardingBannerVisible: boolean;
  onboardingConnectorData: OnboardingConnectorData | null;
}

/**
 * Gives the home its sections, and their order, before a layout has been loaded.
 */
const defaultLayout: HomeSection[] = [
  { sectionName: 'explore_vantiro' },
  { sectionName: 'sync_status' },
  { sectionName: 'motor_club' },
  { sectionName: 'insurance_renewals' },
  { sectionName: 'benefits_of_insurance_portfolio' },
  { sectionName: 'quiz_gamification' },
  { sectionName: 'banner', feature: 'talk_to_us' },
  { sectionName: 'horizontal_carousel', featureList: ['risk_analyzer', 'kinvara', 'credit_card'] },
  { sectionName: 'access_key' },
  { sectionName: 'risk_analyzer' },
  { sectionName: 'family_portfolio' },
  { sectionName: 'credit_score_and_fpr', featureList: ['credit_score', 'fpr'] },
  { sectionName: 'mkt_story' },
  { sectionName: 'mkt_testimonial' },
  { sectionName: 'mkt_quotes' },
];

/**
 * An account with nothing in it: the flags for "none" are true and the lists are empty or null.
 * Code can read nested fields such as `selfPortfolio.policyCount` before the first load without
 * checking for a missing object.
 */
const defaultHomeModel: HomeModel = {
  id: null,
  clientId: null,
  selfPortfolio: {
    showNoPolicy: true,
    showAggregation: false,
    showPolicyCards: false,
    aggregationSummary: null,
    categoryWiseData: null,
    policyCount: 0,
    groupPolicyData: null,
  },
  familyPortfolio: { showNoFM: true, count: 0, policyData: null },
  calculator: null,
  cards: { showNoCards: true, count: null, cardDetails: [] },
  accessKey: { clientId: '', totalPolicyCount: 0, totalSharedPolicyCount: 0, familyDetailsList: [] },
  knowYourPolicy: { policyCount: 0, categoryWiseData: [] },
  lockedFeatures: [],
  updatedAt: null,
  createdAt: null,
};

/**
 * Part of `initialState` by reference, so code that imports it must treat it as read-only.
 */
export const noReviews: PendingReview = { policyPending: null, familyReviewData: null };

const initialState: HomeState = {
  bottomNavBarCarousel: null,
  layout: defaultLayout,
  dashboardData: defaultHomeModel,
  carouselPolicyPending: null,
  policyReviewPending: noReviews,
  selectedTopFeature: null,
  storyData: [],
  testimonialData: [],
  autoVerifyPolicyModalVisible: false,
  motorClubModalVisible: false,
  touModalVisible: false,
  touCatSelected: 0,
  mailIdListVisible: false,
  lastCarouselPendingLoaded: 0,
  lastDashboardLoaded: 0,
  lastCreditScoreLoaded: 0,
  verifiedMailId: '',
  selectedFeature: '',
  lastLayoutLoaded: 0,
  lastPolicyReviewDataLoaded: 0,
  lastStoryDataLoaded: 0,
  lastTestimonialLoaded: 0,
  refreshFrequency: DEFAULT_REFRESH_TIME,
  onboardingBannerVisible: false,
  lastOnboardingBannerDataLoaded: 0,
  onboardingConnectorData: null,
  marked: {},
};

/**
 * Taken from the defaults, so a new field needs a value in `initialState` before `stateChange`
 * will copy it.
 */
const allFields = Object.keys(initialState) as (keyof HomeState)[];

/**
 * The fields that `saveCarouselPendingData` may write. Stories, testimonials and their times
 * aren't among them: { storyData: [{}], lastLayoutLoaded: 7 } leaves the stories alone and sets
 * just the layout time to 7. A new field of the sync data must be added here, or it is dropped
 * without an error.
 */
const syncFields = [
  'carouselPolicyPending',
  'lastCarouselPendingLoaded',
  'refreshFrequency',
  'lastDashboardLoaded',
  'lastCreditScoreLoaded',
  'lastLayoutLoaded',
  'lastPolicyReviewDataLoaded',
  'lastOnboardingBannerDataLoaded',
] as const;

export const homeSlice = createSlice({
  name: 'homeReducer',
  initialState,
  reducers: {
    // A field that is undefined leaves the state as it is, while null overwrites it. A caller can
    // therefore send a partial change without wiping the rest.
    stateChange: (state, { payload }: PayloadAction<Partial<HomeState> | undefined>) => {
      copyGiven(state, payload, allFields);
      // Gets the payload because the state alone can't tell a time that was set to 0 just now from
      // one that was 0 before.
      keepMarks(state, payload);
    },
    saveCarouselPendingData: (state, { payload }: PayloadAction<Partial<HomeState>>) => {
      copyGiven(state, payload, syncFields);
      keepMarks(state, payload);
    },
    // Undefined is turned into null, so the state has a single value for "nothing chosen".
    changeTopFeature: (state, { payload }: PayloadAction<string | null | undefined>) => {
      state.selectedTopFeature = payload ?? null;
    },
    beginLoad,
    // Returns the defaults instead of changing the draft, so load times and marks are cleared
    // along with the data.
    reset: () => initialState,
  },
});

export const homeAction = homeSlice.actions;
export const homeReducer = homeSlice.reducer;

/** To be dispatched after changes that the home shows: loads the home again, and starts the poll again at once. */
export const reloadHome = () =>
  homeAction.stateChange({
    lastDashboardLoaded: 0,
    lastCreditScoreLoaded: 0,
    lastLayoutLoaded: 0,
    lastOnboardingBannerDataLoaded: 0,
    refreshFrequency: DEFAULT_REFRESH_TIME,
  });
