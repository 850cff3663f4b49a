import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { copyGiven } from '../given';

export interface HomeSection {
  sectionName: string;
  feature?: string;
  featureList?: string[];
}

/** A member of the user's family as the home data tells it. */
export interface FamilyPolicyData {
  familyMemberId?: number | string | null;
  name?: string;
  relation?: string;
  profileUrl?: string | null;
  familyMemberLabel?: string;
  policyCount?: number;
  totalPremium?: number | string;
  [field: string]: unknown;
}

export interface HomeModel {
  id: number | string | null;
  clientId: number | string | null;
  selfPortfolio: {
    showNoPolicy: boolean;
    showAggregation: boolean;
    showPolicyCards: boolean;
    aggregationSummary: unknown;
    categoryWiseData: unknown;
    policyCount: number;
    groupPolicyData: unknown;
  };
  familyPortfolio: { showNoFM: boolean; count: number; policyData: FamilyPolicyData[] | null };
  calculator: { overallCoveragePercent?: number; homeContentCoverResponse?: unknown; [field: string]: unknown } | null;
  cards: { showNoCards: boolean; count: number | null; cardDetails: Record<string, unknown>[] };
  accessKey: {
    clientId: number | string;
    totalPolicyCount: number;
    totalSharedPolicyCount: number;
    familyDetailsList: Record<string, unknown>[];
  };
  knowYourPolicy: { policyCount: number; categoryWiseData: Record<string, unknown>[] };
  lockedFeatures: string[];
  updatedAt: string | number | null;
  createdAt: string | number | null;
}

export interface HomeState {
  bottomNavBarCarousel: unknown;
  layout: HomeSection[];
  dashboardData: HomeModel;
  carouselPolicyPending: unknown;
  policyReviewPending: { policyPending: unknown; familyReviewData: unknown };
  /** Null means "portfolio". */
  selectedTopFeature: string | null;
  storyData: unknown[];
  testimonialData: unknown[];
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
  lastLayoutLoaded: number;
  lastPolicyReviewDataLoaded: number;
  lastStoryDataLoaded: number;
  lastTestimonialLoaded: number;
  lastOnboardingBannerDataLoaded: number;
  /** Seconds between two polls of the sync data. */
  refreshFrequency: number;
  onboardingBannerVisible: boolean;
  onboardingConnectorData: unknown;
}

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

const initialState: HomeState = {
  bottomNavBarCarousel: null,
  layout: defaultLayout,
  dashboardData: defaultHomeModel,
  carouselPolicyPending: null,
  policyReviewPending: { policyPending: null, familyReviewData: null },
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
};

const allFields = Object.keys(initialState) as (keyof HomeState)[];

const syncFields = [
  'carouselPolicyPending',
  'lastCarouselPendingLoaded',
  'refreshFrequency',
  'lastDashboardLoaded',
  'lastLayoutLoaded',
  'lastPolicyReviewDataLoaded',
  'lastOnboardingBannerDataLoaded',
] as const;

export const homeSlice = createSlice({
  name: 'homeReducer',
  initialState,
  reducers: {
    stateChange: (state, { payload }: PayloadAction<Partial<HomeState> | undefined>) => {
      copyGiven(state, payload, allFields);
    },
    saveCarouselPendingData: (state, { payload }: PayloadAction<Partial<HomeState>>) => {
      copyGiven(state, payload, syncFields);
    },
    changeTopFeature: (state, { payload }: PayloadAction<string | null | undefined>) => {
      state.selectedTopFeature = payload ?? null;
    },
    reset: () => initialState,
  },
});

export const homeAction = homeSlice.actions;
export const homeReducer = homeSlice.reducer;
