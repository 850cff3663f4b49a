import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Open } from './shared';

export type FamilyDashboardParamList = {
  FamilyHome: { policy?: string } | undefined;
  FamilyReview: Open;
  ConfirmFamilyMember: Open;
};

export type FamilyRoutes = {
  Kinvara: NavigatorScreenParams<FamilyDashboardParamList> | undefined;
};
