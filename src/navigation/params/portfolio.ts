import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { Id, Open } from './shared';

export type InsuranceParamList = {
  InsuranceDashboard: { selected?: string } | undefined;
  InsuranceCard: undefined;
  Policy: Open;
  PolicyDetails: Open;
  KnowYourPolicy: { kypId?: Id } | undefined;
  GroupPolicyDetails: Open;
  GroupPolicyRouter: Open;
  HealthScreen: Open;
  GroupPolicy: { familyMemberId?: MemberId; insuranceKey?: string } | undefined;
  ScheduleCallScreen: Open;
  ScheduleCallCongratsScreen: Open;
};

export type PortfolioRoutes = {
  InsuranceNavigator: NavigatorScreenParams<InsuranceParamList> | undefined;
};
