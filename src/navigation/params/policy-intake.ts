import type { NavigatorScreenParams } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';

export type AddPolicyParamList = {
  /** One screen for each person and vehicle. */
  Home:
    | {
        familyMemberId?: MemberId;
        vehicleId?: Id;
        /** What starts at once. */
        autoClickType?: 'digilocker' | 'upload' | 'policy_forward';
      }
    | undefined;
  Email: { ContentType?: string; fromSignUp?: boolean } | undefined;
  PolicyFetchStatus: { navigationKey?: string; cameFromDashboard?: boolean; source?: string } | undefined;
  /** One screen for each `step`, and for each insurer and kind of insurance that a link names. */
  ManualEntry:
    | {
        step?: string;
        /** The step is opened above the form, and its answer leads back there. */
        isChange?: boolean;
        familyMemberId?: MemberId;
        onboardingPro?: boolean;
        category?: string;
        categoryId?: Id;
        subCategory?: string;
        subCategoryId?: Id;
        insurerId?: Id;
      }
    | undefined;
  /** One screen for each `policyId`. It finds the policy only with `categoryId` and `subCategoryId`. */
  PolicyViewRouter:
    | {
        policyId?: Id;
        insurerId?: Id;
        categoryId?: Id;
        subCategoryId?: Id;
        displayType?: string;
        landingType?: string;
        familyMemberId?: MemberId;
        screenOrigin?: string;
        /**
         * With `landingType` "needsReview": the person's place among those with policies pending, counted at the tap.
         * Without it no policy is found.
         */
        needsReviewIndex?: number;
      }
    | undefined;
  /** One screen for each person and vehicle. */
  GmailSync: { fromAddPolicy?: boolean; vehicleId?: Id; familyMemberId?: MemberId } | undefined;
  PolicyView:
    | {
        onboardingPro?: boolean;
        categoryId?: Id;
        subCategoryId?: Id;
        policyId?: Id;
        landingType?: string;
        displayType?: string;
        familyMemberId?: MemberId;
      }
    | undefined;
};

export type PolicyIntakeRoutes = {
  AddPolicy: NavigatorScreenParams<AddPolicyParamList> | undefined;
};
