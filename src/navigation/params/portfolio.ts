import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';
import type { PolicyDetailsScreens } from './policy-details';

export type InsuranceParamList = PolicyDetailsScreens & {
  /** "MyPortfolio" or "Family". */
  InsuranceDashboard: { selected?: string } | undefined;
  InsuranceCard: undefined;
  /** The policies of one person. */
  Policy:
    | {
        /** None for the user. */
        familyMemberId?: MemberId;
        /** In any case of letters, without "insurance". None, as in some links, means "All". */
        categoryName?: string;
        /** The home names it; the list shows the whole category. */
        subCategory?: string;
        filterinActive?: boolean;
        /** The plain layout without tabs. */
        routeKey?: 'Profile';
        /** Missing in links. */
        userDetails?: {
          name?: string;
          /** "Self" for the user. */
          relation?: string;
          profilePic?: string | null;
          familyMemberLabel?: string;
        };
      }
    | undefined;
  KnowYourPolicy: { kypId?: Id } | undefined;
  ScheduleCallScreen: undefined;
  ScheduleCallCongratsScreen: undefined;
};

export type PortfolioRoutes = {
  InsuranceNavigator: NavigatorScreenParams<InsuranceParamList> | undefined;
};
