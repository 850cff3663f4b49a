import type { MemberId } from '@/common/members';

type Id = string | number | null;

export interface PolicyMember {
  name?: string;
  dob?: string | null;
  relationWithProposer?: string;
  share?: string | number;
  gender?: string;
  occupation?: string;
  maritalStatus?: string;
  isPrimaryInsured?: boolean;
}

/** The fields of a policy that the questions read. All other answers stand under the names of their questions. */
export interface PolicyDetails {
  categoryId?: Id;
  subCategoryId?: Id;
  subCategory?: string;
  insurerId?: Id;
  paymentFrequency?: unknown;
  nomineeDetails?: PolicyMember[] | null;
  insuredDetails?: PolicyMember[] | null;
  [answer: string]: unknown;
}

interface PolicyForm {
  policyDetails?: PolicyDetails;
  familyMemberId?: MemberId;
}

export interface QuestionState {
  addPolicyState?: PolicyForm & { step?: number; insuredMemberDetailsList?: unknown[] };
  editCumViewPolicyState?: PolicyForm;
  catalogState?: { planList?: { name: string }[] };
  familyData?: {
    data?: {
      userDetails?: { fullName?: string; name?: string } | null;
      familyMemberList?: { name?: string; familyMemberId?: Id }[] | null;
    } | null;
  };
}

interface Source {
  getState: () => QuestionState;
  /** Puts the insurer's plans into the state. */
  loadPlans: (insurerId: Id | undefined, subCategoryId: Id | undefined) => Promise<unknown>;
}

/** The questions don't import the store: `policyConfig` connects it. Without it there are no plans and no answers. */
export const source: Source = { getState: () => ({}), loadPlans: async () => undefined };

export const connectQuestions = (connected: Source) => {
  Object.assign(source, connected);
};
