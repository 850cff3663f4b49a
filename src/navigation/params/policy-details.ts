import type { MemberId } from '@/common/members';
import type { GroupPolicyRecord, GroupProductType, Policy } from '@/common/records/policies';
import type { Id } from '@/common/records/values';

/** Whose policy it is; none for the user, as in every link. */
type Owner = { familyMemberId?: MemberId; familyMemberLabel?: string | null };

export type PolicyDetailsScreens = {
  /** It finds the policy in the summary of its owner. */
  PolicyDetails:
    | (Owner & {
        /** This or `Policy`. */
        policyId?: Id;
        /** Shown until the stored record is there. */
        Policy?: Policy;
        /** If these two are missing, they come from the summary. */
        categoryName?: string;
        subCategoryName?: string;
        planName?: string;
        /** After a policy was typed in: the way back leads to the portfolio. */
        origin?: 'addPolicyFlow';
      })
    | undefined;
  GroupPolicyDetails:
    | (Owner & {
        /** This or `Policy`. */
        policyId?: Id;
        Policy?: GroupPolicyRecord;
        categoryName?: string;
        subCategoryName?: string;
        planName?: string;
        /** A `GroupProductType`; links may hold any text. */
        insuranceKey?: string;
        /** What a link wants to be opened. */
        section?: string;
      })
    | undefined;
  GroupPolicyRouter:
    | { policyDetail: GroupPolicyRecord; insuranceKey?: GroupProductType; familyMemberId?: MemberId }
    | undefined;
  HealthScreen:
    | (Owner & {
        /** This or `policy`. */
        policyId?: Id;
        policy?: { Policy: GroupPolicyRecord };
        categoryName?: string;
        insuranceKey?: string;
      })
    | undefined;
  GroupPolicy:
    | {
        familyMemberId?: MemberId;
        insuranceKey?: string;
        userDetails?: { name?: string; relation?: string; profilePic?: string | null; familyMemberLabel?: string };
      }
    | undefined;
};
