import type { RootParamList, RouteName } from '@/navigation/routes';
import type { StackName } from './nestedRoutes';
import { idBy, type RouteRow } from './routeRow';

type RootRoute<Name extends RouteName> = {
  /** Declared always, while someone is signed in, or only while that user also has the wellness pages. */
  when: 'always' | 'signed in' | 'with wellness';
} & (Name extends StackName ? Partial<Record<keyof RouteRow, undefined>> : RouteRow<RootParamList[Name]>);

/** Each order has its own checkout: going back to an earlier one would drop all that lies above it. */
const idOfOrder = ({ params }: { params?: { order?: { bdOrderId?: string } } }) => params?.order?.bdOrderId;

/** Every route of the root stack. Those without a feature are stacks, whose screens stand in `nestedRoutes`. */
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
  DashboardNavigator: { when: 'signed in' },
  InsuranceNavigator: { when: 'signed in' },
  ProfileNavigator: { when: 'signed in' },
  AddPolicy: { when: 'signed in' },
  CreditScore: { when: 'signed in' },
  CreditCard: { when: 'signed in' },
  PaymentHandlerScreen: { feature: 'bill-payments', when: 'signed in', getId: idOfOrder },
  CalculatorNavigator: { when: 'signed in' },
  BharatBillPayNavigator: { when: 'signed in' },
  Kinvara: { when: 'signed in' },
  AKHelpSlides: { feature: 'access-key', when: 'signed in', getId: idBy('step') },
  PdfViewer: { feature: 'shell', when: 'signed in' },
  ConfirmMember: { feature: 'policy-review', as: 'ConfirmMemberNew', when: 'signed in' },
  MotorHome: { feature: 'motor-club', when: 'signed in' },
  MotorAddVehical: { feature: 'motor-club', when: 'signed in' },
  MotorPolicyDetailScreen: { feature: 'motor-club', when: 'signed in' },
  MotorConfirmVehicleDetails: { feature: 'motor-club', when: 'signed in' },
  VehicalFoundScreen: { feature: 'motor-club', when: 'signed in' },
  MotorPolicyAddHome: { feature: 'motor-club', when: 'signed in' },
  MotorPolicyAddEditScreen: { feature: 'motor-club', when: 'signed in' },
  MotorPolicyInsurerScreen: { feature: 'motor-club', when: 'signed in' },
  MotorVehicleAlertHome: { feature: 'motor-club', when: 'signed in' },
  McSyncInProgress: { feature: 'motor-club', when: 'signed in' },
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
  MotorOnboardingHome: { feature: 'motor-club', when: 'signed in' },
  VehicleHome: { feature: 'motor-club', when: 'signed in' },
  SosNavigator: { when: 'signed in' },
  HotLeadQuestionaireHome: { feature: 'leads', when: 'signed in' },
  HotLeadVehicleDetailsScreenHome: { feature: 'leads', when: 'signed in' },
  HotLeadMotorLandingHome: { feature: 'leads', when: 'signed in' },
  HotLeadSuccessHome: { feature: 'leads', when: 'signed in' },
  GetSlotsNewBooking: { feature: 'leads', when: 'signed in', getId: idBy('leadId') },
  HotLeadsNewSuccess: { feature: 'leads', when: 'signed in', noBackSwipe: true },
  HotLeadDeeplink: { feature: 'leads', when: 'signed in', initialParams: { category: 'Term' } },
  WelviaWebView: { feature: 'home-sections', when: 'with wellness' },
};
