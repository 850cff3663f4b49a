import type { NavigatorScreenParams } from '@react-navigation/native';
import type { FamilyReviewScreens } from './policy-review';

export type FamilyDashboardParamList = FamilyReviewScreens & {
  /** With a policy, the home says that it was added. */
  FamilyHome: { policy?: string } | undefined;
};

export type FamilyRoutes = {
  Kinvara: NavigatorScreenParams<FamilyDashboardParamList> | undefined;
};
