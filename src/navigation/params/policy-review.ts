import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { Id, Open } from './shared';

export type DashboardStackParamList = {
  DashboardHome: { section?: string } | undefined;
  EmailDetails: undefined;
  PolicyDetails: Open;
  ViewPolicy: undefined;
  PolicyFetched: { name?: string; navigationKey?: string } | undefined;
  ConfirmFetched: { syncType?: string; syncId?: Id; eventId?: Id; tabType?: 'policies' | 'members' } | undefined;
  PolicyDisplayPage: { policyDetails?: object; familyMemberId?: MemberId } | undefined;
  FamilyReview: Open;
  ConfirmFamilyMember: Open;
  ConfirmMember: Open;
  AllFetched: undefined;
  Talktous: undefined;
  RejectedScreen: { syncType?: string; syncId?: Id; eventId?: Id } | undefined;
};

export type PolicyReviewRoutes = {
  DashboardNavigator: NavigatorScreenParams<DashboardStackParamList> | undefined;
  ConfirmMember: Open;
};
