import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { CategoryPolicies } from '@/common/records/policies';
import type { Id } from '@/common/records/values';
import type { PolicyDetailsScreens } from './policy-details';

/** What one import has found: its source, its title and its event. */
type Import = { syncType?: string; syncId?: Id; eventId?: Id };

/** The people to be confirmed stand in `filteredPolicyData` of `staticData`, which the opener fills before. */
type ConfirmMember =
  | {
      /** The place among them. */
      memberIndex: number;
      /** Opened from the sheet of people found: a photo can be uploaded. */
      toggleModal?: boolean;
      /** Nobody can be skipped. */
      isSuggestedFM?: boolean;
      /** Who was in the family before the first of them was added. */
      known?: MemberId[];
    }
  | undefined;

/** Screens that the stack of the family has too. They find the person by the name. */
export type FamilyReviewScreens = {
  FamilyReview: { familyReviewDataitem: { name: string } } | undefined;
  ConfirmFamilyMember:
    | {
        familyReviewDataitem: { name: string };
        policyId: Id[];
        /** How many policies of the person stay behind. */
        count: number;
      }
    | undefined;
};

export type DashboardStackParamList = FamilyReviewScreens &
  Pick<PolicyDetailsScreens, 'PolicyDetails'> & {
    DashboardHome: { section?: string } | undefined;
    EmailDetails: undefined;
    ViewPolicy: undefined;
    PolicyFetched: { name?: string; navigationKey?: string; source?: string } | undefined;
    ConfirmFetched: (Import & { tabType?: 'policies' | 'members' }) | undefined;
    PolicyDisplayPage:
      | { policyDetails: { categoryWiseData?: CategoryPolicies[] | null }; familyMemberId?: MemberId }
      | undefined;
    ConfirmMember: ConfirmMember;
    AllFetched: undefined;
    Talktous: undefined;
    /** Without an import, the rejected documents of all. */
    RejectedScreen: Import | undefined;
  };

export type PolicyReviewRoutes = {
  DashboardNavigator: NavigatorScreenParams<DashboardStackParamList> | undefined;
  ConfirmMember: ConfirmMember;
};
