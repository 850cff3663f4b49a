import type { AccessKeyParamList, AccessKeyRoutes } from './params/access-key';
import type { BillPaymentsRoutes, BillPayParamList } from './params/bill-payments';
import type { CreditCardParamList, CreditRoutes, CreditScoreParamList } from './params/credit';
import type { FamilyDashboardParamList, FamilyRoutes } from './params/family';
import type { FastagRoutes } from './params/fastag';
import type { HomeRoutes, HomeTabParamList } from './params/home';
import type { LeadsRoutes } from './params/leads';
import type { MotorClubRoutes } from './params/motor-club';
import type { OnboardingRoutes } from './params/onboarding';
import type { AddPolicyParamList, PolicyIntakeRoutes } from './params/policy-intake';
import type { DashboardStackParamList, PolicyReviewRoutes } from './params/policy-review';
import type { InsuranceParamList, PortfolioRoutes } from './params/portfolio';
import type { ProfileParamList, ProfileRoutes } from './params/profile';
import type { RiskAnalyserRoutes } from './params/risk-analyser';
import type { CalculatorParamList, RiskCalculatorRoutes } from './params/risk-calculator';
import type { SosParamList, SosRoutes } from './params/sos';

/** Every route of the root stack with its parameters. Each feature keeps its own part in `params/`. */
export type RootParamList = OnboardingRoutes &
  RiskAnalyserRoutes &
  MotorClubRoutes &
  AccessKeyRoutes &
  HomeRoutes &
  PolicyReviewRoutes &
  PortfolioRoutes &
  ProfileRoutes &
  PolicyIntakeRoutes &
  CreditRoutes &
  BillPaymentsRoutes &
  RiskCalculatorRoutes &
  FamilyRoutes &
  FastagRoutes &
  SosRoutes &
  LeadsRoutes & {
    PdfViewer: { source?: { uri?: string }; fileName?: string } | undefined;
    WelviaWebView: undefined;
  };

export type RouteName = keyof RootParamList;

/** The routes that hold a navigator, and the screens in it. */
export type NestedParamLists = {
  Dashboard: HomeTabParamList;
  InsuranceNavigator: InsuranceParamList;
  DashboardNavigator: DashboardStackParamList;
  AddPolicy: AddPolicyParamList;
  BharatBillPayNavigator: BillPayParamList;
  SosNavigator: SosParamList;
  CreditScore: CreditScoreParamList;
  CreditCard: CreditCardParamList;
  AccessKey: AccessKeyParamList;
  ProfileNavigator: ProfileParamList;
  CalculatorNavigator: CalculatorParamList;
  Kinvara: FamilyDashboardParamList;
};

type Merged<T> = (T extends unknown ? (each: T) => void : never) extends (all: infer All) => void ? All : never;

/** What `navigate` takes: a root route, or a screen of a nested navigator by its own name. */
export type ReachableParamList = RootParamList & Omit<Merged<NestedParamLists[keyof NestedParamLists]>, RouteName>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ReachableParamList {}
  }
}
