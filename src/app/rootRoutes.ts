import type { RootParamList, RouteName } from '@/navigation/routes';
import type { FeatureName } from './features';

type RootRoute<Name extends RouteName> = {
  feature: FeatureName;
  /** Declared always, while someone is signed in, or only while that user also has the wellness pages. */
  when: 'always' | 'signed in' | 'with wellness';
  /** The route can't be left with the phone's back swipe. */
  isFixed?: true;
  /** One screen for each value: without it, a route is in the stack once. */
  getId?: (route: { params?: object }) => string | undefined;
  initialParams?: RootParamList[Name];
};

export const rootRoutes: { [Name in RouteName]: RootRoute<Name> } = {
  NivoraLoader: { feature: 'risk-analyser', when: 'always', isFixed: true },
  UserSignUp: { feature: 'onboarding', when: 'always' },
  OtpVerify: { feature: 'onboarding', when: 'always' },
  Achor: { feature: 'onboarding', when: 'always', isFixed: true },
  BuildPersonalizePortfolio: { feature: 'onboarding', when: 'always', isFixed: true },
  NewPolicyUpload: { feature: 'onboarding', when: 'always', isFixed: true },
  OnboardSuccess: { feature: 'onboarding', when: 'always', isFixed: true },
  LeadGenSuccess: { feature: 'risk-analyser', when: 'always' },
  UserDetailsSignUp: { feature: 'onboarding', when: 'always' },
  NivoraScreen: { feature: 'risk-analyser', when: 'always', isFixed: true },
  NivoraMember: { feature: 'risk-analyser', when: 'always' },
  NivoraReportOnboard: { feature: 'risk-analyser', when: 'always', isFixed: true },
  LeadReport: { feature: 'risk-analyser', when: 'always', isFixed: true },
  Permissions: { feature: 'onboarding', when: 'always' },
  ErrorHandle: { feature: 'onboarding', when: 'always' },
  InitialCarouselScreen: { feature: 'intro', when: 'always', isFixed: true },
  GlobalDeeplink: { feature: 'motor-club', when: 'always', isFixed: true },
  AccessKey: { feature: 'access-key', when: 'signed in' },
  Dashboard: { feature: 'home', when: 'signed in', isFixed: true },
  DashboardNavigator: { feature: 'policy-review', when: 'signed in' },
  InsuranceNavigator: { feature: 'portfolio', when: 'signed in' },
  ProfileNavigator: { feature: 'profile', when: 'signed in' },
  AddPolicy: { feature: 'policy-intake', when: 'signed in' },
  CreditScore: { feature: 'credit', when: 'signed in' },
  CreditCard: { feature: 'credit', when: 'signed in' },
  PaymentHandlerScreen: { feature: 'bill-payments', when: 'signed in' },
  CalculatorNavigator: { feature: 'risk-calculator', when: 'signed in' },
  BharatBillPayNavigator: { feature: 'bill-payments', when: 'signed in' },
  Kinvara: { feature: 'family', when: 'signed in' },
  AKHelpSlides: {
    feature: 'access-key',
    when: 'signed in',
    getId: ({ params }) => (params && 'step' in params ? String(params.step) : undefined),
  },
  PdfViewer: { feature: 'shell', when: 'signed in' },
  ConfirmMember: { feature: 'policy-review', when: 'signed in' },
  MotorHome: { feature: 'motor-club', when: 'signed in' },
  MotorAddVehical: { feature: 'motor-policies', when: 'signed in' },
  MotorPolicyDetailScreen: { feature: 'motor-policies', when: 'signed in' },
  MotorConfirmVehicleDetails: { feature: 'motor-policies', when: 'signed in' },
  VehicalFoundScreen: { feature: 'motor-policies', when: 'signed in' },
  MotorPolicyAddHome: { feature: 'motor-policies', when: 'signed in' },
  MotorPolicyAddEditScreen: { feature: 'motor-policies', when: 'signed in' },
  MotorPolicyInsurerScreen: { feature: 'motor-policies', when: 'signed in' },
  MotorVehicleAlertHome: { feature: 'motor-policies', when: 'signed in' },
  McSyncInProgress: { feature: 'motor-policies', when: 'signed in' },
  FastagHome: { feature: 'fastag', when: 'signed in' },
  FastagDetails: { feature: 'fastag', when: 'signed in' },
  FastagRecharge: { feature: 'fastag', when: 'signed in' },
  FastagPaymentSuccess: { feature: 'fastag', when: 'signed in' },
  FastagHistory: { feature: 'fastag', when: 'signed in' },
  FastagReceipt: { feature: 'fastag', when: 'signed in' },
  PucHome: { feature: 'fastag', when: 'signed in' },
  SearchLocation: { feature: 'fastag', when: 'signed in' },
  ChallanHome: { feature: 'fastag', when: 'signed in' },
  ChallanDetails: { feature: 'fastag', when: 'signed in' },
  MotorOnboardingHome: { feature: 'motor-policies', when: 'signed in' },
  VehicleHome: { feature: 'motor-policies', when: 'signed in' },
  SosNavigator: { feature: 'sos', when: 'signed in' },
  HotLeadQuestionaireHome: { feature: 'leads', when: 'signed in' },
  HotLeadVehicleDetailsScreenHome: { feature: 'leads', when: 'signed in' },
  HotLeadMotorLandingHome: { feature: 'leads', when: 'signed in' },
  HotLeadSuccessHome: { feature: 'leads', when: 'signed in' },
  GetSlotsNewBooking: { feature: 'leads', when: 'signed in' },
  HotLeadsNewSuccess: { feature: 'leads', when: 'signed in', isFixed: true },
  HotLeadDeeplink: { feature: 'leads', when: 'signed in', initialParams: { category: 'Term' } },
  WelviaWebView: { feature: 'home-sections', when: 'with wellness' },
};
