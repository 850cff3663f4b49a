import type { Id } from './common';
import type { CreditCardRecord } from './creditCards';
import type { FamilyReviewEntry } from './familyReview';
import type { AggregationSummary, CategoryPolicies, GroupPolicyData, KnowYourPolicy, PolicyPending } from './policies';
import type { CalculatorReport } from './riskCalculator';

export interface MotorClubContents {
  isMotorClubFeatureAccessed?: boolean;
  vehicleCount?: number;
}

/** A linked Gmail account whose access ends or has ended. */
export interface GmailBannerContents {
  bannerId?: string;
  emailId?: string;
  emailIndex?: number | string;
  expiringInDays?: number;
  policyCount?: number;
}

export interface HomeSection {
  sectionName: string;
  feature?: string;
  featureList?: string[] | null;
  /** The picture of a banner. */
  imageLink?: string;
  contents?: (MotorClubContents & GmailBannerContents) | null;
}

export interface HomeLayout {
  layout?: HomeSection[] | null;
  bottomNavBarCarousel?: { title?: string; imageUrl?: string; feature?: string }[] | null;
  onboardingBannerVisible?: boolean;
}

/** A member of the user's family, as the home shows them. */
export interface FamilyPolicyData {
  familyMemberId?: Id | null;
  name?: string;
  /** "dummy" marks an entry that only fills the place. */
  relation?: string;
  dob?: string;
  insuredStatus?: boolean;
  profileUrl?: string | null;
  familyMemberLabel?: string;
  policyCount?: number;
  totalPremium?: number | string;
}

export interface HomeAccessKeyMember {
  familyId: Id;
  name?: string;
  relation?: string;
  profileUrl?: string | null;
  status?: 'Enabled' | 'Disabled';
  accessKeyShared?: boolean;
  policySharedCount?: number;
  totalPolicyCount?: number;
}

export interface HomeModel {
  id: Id | null;
  clientId: Id | null;
  selfPortfolio: {
    showNoPolicy: boolean;
    showAggregation: boolean;
    showPolicyCards: boolean;
    aggregationSummary: AggregationSummary | null;
    categoryWiseData: CategoryPolicies[] | null;
    policyCount: number;
    groupPolicyData: GroupPolicyData | null;
  } | null;
  familyPortfolio: { showNoFM: boolean; count: number; policyData: FamilyPolicyData[] | null } | null;
  /** Null while the user has no risk report. */
  calculator: CalculatorReport | null;
  cards: { showNoCards: boolean; count: number | null; cardDetails: CreditCardRecord[] | null } | null;
  accessKey: {
    clientId: Id;
    totalPolicyCount: number;
    totalSharedPolicyCount: number;
    familyDetailsList: HomeAccessKeyMember[] | null;
  } | null;
  knowYourPolicy: KnowYourPolicy | null;
  /** For example "kinvara", "access_key", "know_your_policy", "risk" and "cards". */
  lockedFeatures: string[] | null;
  updatedAt: string | number | null;
  createdAt: string | number | null;
}

/** The app asks for this all the time, to learn of changes that it hasn't made itself. */
export interface HomeSync {
  policyPending?: PolicyPending | null;
  /** Seconds until the app asks again. */
  refreshFrequency?: number;
  callHomePageAPI?: boolean;
  callLayoutAPI?: boolean;
  callPolicyReviewAPI?: boolean;
  callOnBoardingConnectorAPI?: boolean;
  downtimeInfoLatestUpdatedAt?: string;
}

export interface PendingReview {
  policyPending: PolicyPending | null;
  familyReviewData: FamilyReviewEntry[] | null;
}

export interface Story {
  imageUrl?: string;
}

export interface Testimonial {
  profilePicUrl?: string;
  clientName?: string;
  testimonialText?: string;
}

export interface SyncOngoing {
  documentSourceName: string;
  iconSrc?: string;
  syncText?: string;
  /** In per cent, like `maxProgress`. */
  minProgress?: number;
  maxProgress?: number;
  lastStageUpdatedAt?: string | number;
}

export interface OnboardingConnectorData {
  showBanner?: boolean;
  defaultSection?: {
    title?: string;
    subTitle?: string;
    iconSrc?: string;
    actions?: { type: string; title: string }[] | null;
  } | null;
  syncSection?: {
    summary?: { policyCount?: number; familyMemberCount?: number } | null;
    syncOngoing?: SyncOngoing[] | null;
  } | null;
  policyAddSection?: {
    title?: string;
    subTitle?: string;
    options?: { eventType: string; title: string; imageIconUrl?: string }[] | null;
    hasOtherOption?: boolean;
  } | null;
}

export interface Quiz {
  quizId: number;
  quizName?: string;
  isAnswered?: boolean;
  unAnsweredImageLinksV1?: string[] | null;
  answeredImageLinksV1?: string[] | null;
}

export interface QuizData {
  quizDetails?: Quiz[] | null;
  timerDurationSec?: number;
}

export interface CarouselItem {
  title: string;
  description?: string;
  imageUrl?: string;
  /** The picture behind the card, an SVG. */
  img_path?: string;
  buttonText?: string;
  /** The route and the screen that the button opens, joined by a dot. */
  action?: string | null;
}

export interface DashboardContent {
  content?: string;
}

export interface ReferFriend {
  app_link?: string;
}
