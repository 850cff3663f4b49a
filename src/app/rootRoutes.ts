import { anew } from '@/navigation/anew';
import type { RootParamList, RouteName } from '@/navigation/routes';
import type { StackName } from './nestedRoutes';
import { idBy, type RouteRow } from './routeRow';

type RootRoute<Name extends RouteName> = {
  /** The route exists always, while a user is signed in, or only if this user also has the wellness pages. */
  when: 'always' | 'signed in' | 'with wellness';
} & (Name extends StackName ? { feature?: undefined } & Partial<RouteRow> : RouteRow<RootParamList[Name]>);

/** Every route of the root stack. A route without a feature is a stack, and its screens are in `nestedRoutes`. */
export const rootRoutes: { [Name in RouteName]: RootRoute<Name> } = {
  NivoraLoader: { feature: 'risk-analyser', when: 'always', noBackSwipe: true },
  UserSignUp: { feature: 'onboarding', when: 'always' },
  OtpVerify: { feature: 'onboarding', when: 'always' },
  Achor: { feature: 'onboarding', when: 'always', noBackSwipe: true },
  BuildPersonalizePortfolio: { feature: 'onboarding', when: 'always', noBackSwipe: true },
  NewPolicyUpload: { feature: 'onboarding', when: 'always', noBackSwipe: true },
  OnboardSuccess: { feature: 'onboarding', when: 'always', noBackSwipe: true },
  LeadGenSuccess: { feature: 'risk-analyser', when: 'always' },
  UserDetailsSignUp: { feature: 'onboarding', when: 'always' },
  NivoraScreen: { feature: 'risk-analyser', when: 'always', noBackSwipe: true },
  NivoraMember: { feature: 'risk-analyser', when: 'always' },
  NivoraReportOnboard: { feature: 'risk-analyser', when: 'always', noBackSwipe: true },
  LeadReport: { feature: 'risk-analyser', when: 'always', noBackSwipe: true },
  Permissions: { feature: 'onboarding', when: 'always' },
  ErrorHandle: { feature: 'onboarding', when: 'always' },
  InitialCarouselScreen: { feature: 'intro', when: 'always', noBackSwipe: true },
  GlobalDeeplink: { feature: 'motor-club', when: 'always', noBackSwipe: true },
  AccessKey: { when: 'signed in' },
  Dashboard: { feature: 'home', when: 'signed in', noBackSwipe: true },
  DashboardNavigator: { when: 'signed in', getId: anew },
  InsuranceNavigator: { when: 'signed in', getId: anew },
  ProfileNavigator: { when: 'signed in' },
  AddPolicy: { when: 'signed in', getId: anew },
  CreditScore: { when: 'signed in' },
  CreditCard: { when: 'signed in' },
  // Going back to the checkout of something else would close all pages above it. A second order for the same thing takes
  // the place of the first, which would offer it again.
  PaymentHandlerScreen: { feature: 'bill-payments', when: 'signed in', getId: idBy('pays') },
  CalculatorNavigator: { when: 'signed in' },
  BharatBillPayNavigator: { when: 'signed in' },
  Kinvara: { when: 'signed in' },
  AKHelpSlides: { feature: 'access-key', when: 'signed in', getId: idBy('step') },
  PdfViewer: { feature: 'shell', when: 'signed in', getId: anew },
  ConfirmMember: { feature: 'policy-review', as: 'ConfirmMemberNew', when: 'signed in' },
  MotorHome: { feature: 'motor-club', when: 'signed in' },
  MotorAddVehical: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorPolicyDetailScreen: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorConfirmVehicleDetails: { feature: 'motor-club', when: 'signed in', getId: anew },
  VehicalFoundScreen: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorPolicyAddHome: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorPolicyAddEditScreen: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorPolicyInsurerScreen: { feature: 'motor-club', when: 'signed in', getId: anew },
  MotorVehicleAlertHome: { feature: 'motor-club', when: 'signed in', getId: anew },
  McSyncInProgress: { feature: 'motor-club', when: 'signed in' },
  FastagHome: { feature: 'fastag', when: 'signed in', getId: anew },
  FastagDetails: { feature: 'fastag', when: 'signed in', getId: anew },
  FastagRecharge: { feature: 'fastag', when: 'signed in', getId: anew },
  FastagPaymentSuccess: { feature: 'fastag', when: 'signed in', getId: anew },
  FastagHistory: { feature: 'fastag', when: 'signed in', getId: anew },
  FastagReceipt: { feature: 'fastag', when: 'signed in', getId: anew },
  PucHome: { feature: 'fastag', when: 'signed in', getId: anew },
  SearchLocation: { feature: 'fastag', when: 'signed in' },
  ChallanHome: { feature: 'fastag', when: 'signed in', getId: anew },
  ChallanDetails: { feature: 'fastag', when: 'signed in', getId: anew },
  MotorOnboardingHome: { feature: 'motor-club', when: 'signed in' },
  VehicleHome: { feature: 'motor-club', when: 'signed in', getId: anew },
  SosNavigator: { when: 'signed in' },
  HotLeadQuestionaireHome: { feature: 'leads', when: 'signed in', getId: anew },
  HotLeadVehicleDetailsScreenHome: { feature: 'leads', when: 'signed in', getId: anew },
  HotLeadMotorLandingHome: { feature: 'leads', when: 'signed in', getId: anew },
  HotLeadSuccessHome: { feature: 'leads', when: 'signed in' },
  GetSlotsNewBooking: { feature: 'leads', when: 'signed in', getId: idBy('leadId') },
  HotLeadsNewSuccess: { feature: 'leads', when: 'signed in', noBackSwipe: true },
  HotLeadDeeplink: { feature: 'leads', when: 'signed in', initialParams: { category: 'Term' } },
  WelviaWebView: { feature: 'home-sections', when: 'with wellness' },
};
