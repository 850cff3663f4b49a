import type { NestedParamLists } from '@/navigation/routes';
import type { RootState } from '@/store';
import { type FeatureName, idBy, type RouteRow, single } from './routeRow';

type Screens<Navigator extends keyof NestedParamLists> = {
  [Name in keyof NestedParamLists[Navigator]]: FeatureName | RouteRow<NestedParamLists[Navigator][Name]>;
};

/**
 * The feature that draws each screen inside another route. A stack opens with its first screen.
 * The tabs of the home stand here for their names: the home draws them itself.
 */
export const nestedRoutes: { [Navigator in keyof NestedParamLists]: Screens<Navigator> } = {
  Dashboard: {
    DashboardHome: 'home',
    Portfolio: 'home',
    HotLeadsHome: 'home',
    WelviaWebView: 'home',
    AddPolicyHomeScreen: 'home',
  },
  InsuranceNavigator: {
    InsuranceDashboard: 'portfolio',
    InsuranceCard: 'portfolio',
    Policy: 'portfolio',
    PolicyDetails: { feature: 'policy-details', noBackSwipe: true, getId: idBy('policyId') },
    KnowYourPolicy: 'portfolio',
    GroupPolicyDetails: 'policy-details',
    GroupPolicyRouter: 'policy-details',
    HealthScreen: 'policy-details',
    GroupPolicy: 'policy-details',
    ScheduleCallScreen: 'portfolio',
    ScheduleCallCongratsScreen: 'portfolio',
  },
  DashboardNavigator: {
    DashboardHome: 'dashboard',
    EmailDetails: 'dashboard',
    PolicyDetails: 'policy-details',
    ViewPolicy: 'policy-details',
    PolicyFetched: 'policy-review',
    ConfirmFetched: 'policy-review',
    PolicyDisplayPage: 'policy-review',
    FamilyReview: 'policy-review',
    ConfirmFamilyMember: 'policy-review',
    ConfirmMember: 'policy-review',
    AllFetched: 'policy-review',
    Talktous: 'dashboard',
    RejectedScreen: 'policy-review',
  },
  AddPolicy: {
    Home: { feature: 'policy-intake', getId: idBy('familyMemberId', 'vehicleId') },
    Email: 'policy-intake',
    PolicyFetchStatus: 'policy-review',
    ManualEntry: {
      feature: 'policy-intake',
      // No step means the first one.
      getId: (route) => idBy('step', 'isChange', 'subCategoryId', 'insurerId')(route) ?? '0',
    },
    PolicyViewRouter: { feature: 'policy-intake', getId: idBy('policyId') },
    GmailSync: { feature: 'policy-intake', getId: idBy('familyMemberId', 'vehicleId') },
    PolicyView: 'policy-intake',
  },
  BharatBillPayNavigator: {
    BillsPayments: 'bill-payments',
    PaymentReceipt: 'payment-history',
    InsurancePayments: 'bill-payments',
    AllInsurance: 'bill-payments',
    PolicyDetailUser: 'bill-payments',
    MobileRecharge: 'bill-payments',
    PaymentHistory: 'payment-history',
    upcomingPayment: 'payment-history',
    RaiseDispute: 'payment-history',
    paymentSuccess: 'payment-history',
    PostPayment: 'payment-history',
    PolicyDetailScreen: 'payment-history',
    AddMemberPayment: 'payment-history',
    SelectInsuranceCat: 'payment-history',
    SelectInsuranceSum: 'payment-history',
    SelectInsurancePolicy: 'payment-history',
    SelectInsurancePremium: 'payment-history',
    SelectInsuranceVehicle: 'payment-history',
  },
  SosNavigator: {
    SosLanding: 'sos',
    MedicalEmergency: 'emergency',
    SearchLocation: 'emergency',
    CongratulationsScreen: 'sos',
    IllustrationScreen: 'sos',
    SetupSOS: 'sos',
    FinalSosSetupScreen: 'sos',
    AllSetScreen: 'sos',
    // Mounted anew, it would send an alert that is still counting down.
    SosHomeScreen: { feature: 'sos', getId: single },
    vehicleEmergency: 'emergency',
    DetailPage: { feature: 'emergency', getId: idBy('heading') },
    SosEmergency: 'sos',
    VantiroSupport: 'emergency',
    Dashboard: { feature: 'home', noBackSwipe: true },
  },
  CreditScore: {
    CreditScoreHome: 'credit',
    OTP: 'credit',
    Pan: 'credit',
    Mobile: 'credit',
    ErrorScreen: 'credit',
  },
  CreditCard: {
    CreditCardHome: { feature: 'credit', initialParams: { cardId: null } },
    CardListHome: 'credit',
    AddedCreditCardDetails: 'credit',
    AddCreditCard: { feature: 'credit', getId: idBy('initialInsuranceType') },
    CreditCardDetails: 'credit',
  },
  AccessKey: {
    ShareAccesskey: 'access-key',
    AddMembers: 'access-key',
    GrantAccessKey: 'access-key',
    SelectedMembers: 'access-key',
    LandingPageAccessKey: 'access-key',
    DisabledMembers: 'access-key',
  },
  ProfileNavigator: {
    Profile: 'profile',
    PersonalDetails: 'profile',
    ContactDetails: 'profile',
    Support: 'profile',
    Settings: 'profile',
    FamilyMember: 'profile',
    PaymentAndTransaction: 'payment-history',
  },
  CalculatorNavigator: {
    AgeSlider: 'risk-calculator',
    LoaderScreen: 'risk-calculator',
    LoaderOnboard: 'risk-calculator',
    AgeWithSkills: 'risk-calculator',
    AnnualIncome: 'risk-calculator',
    MonthlyEmi: 'risk-calculator',
    MonthlyExpenditure: 'risk-calculator',
    FamilyMembers: 'risk-calculator',
    HealthCondition: 'risk-calculator',
    FamilyCondition: 'risk-calculator',
    PinCode: 'risk-calculator',
    HouseType: 'risk-calculator',
    ValueYourHouse: 'risk-calculator',
    ValueYourAssets: 'risk-calculator',
    InsurancePlanning: 'risk-calculator',
    vantiroReport: 'risk-calculator',
    vantiroDetailReport: 'risk-analyser',
  },
  Kinvara: {
    FamilyHome: 'family',
    FamilyReview: 'policy-review',
    ConfirmFamilyMember: 'policy-review',
  },
};

/** The root routes that are made of `nestedRoutes`. */
export type StackName = Exclude<keyof NestedParamLists, 'Dashboard'>;

type StackRules<Name extends StackName> = {
  /** The screen to open with, where the store decides it. */
  first?: (state: RootState) => keyof NestedParamLists[Name];
  animation?: 'slide_from_right';
};

/** How some stacks differ from the rest. */
export const stackRules: { [Name in StackName]?: StackRules<Name> } = {
  AccessKey: {
    first: ({ clientAccessDetails }) =>
      clientAccessDetails.data?.data?.familyDetailsList?.length ? 'LandingPageAccessKey' : 'ShareAccesskey',
  },
  CalculatorNavigator: { animation: 'slide_from_right' },
};
