import type { DayText, Id } from './common';
import type { CategoryPolicies, PolicyPending } from './policies';

/** A person with found policies that the user has yet to confirm. */
export interface FamilyReviewEntry {
  /** Screens find the entry by it. */
  name: string;
  familyMemberId?: Id | null;
  /** Set for a person who is not in the family yet. */
  suggestedFMId?: Id;
  photoLink?: string | null;
  relation?: string;
  gender?: string;
  dob?: DayText;
  policyCount?: number;
  /** The user has dropped the person for good. */
  skipMember?: boolean;
  /** One text for each place in which the person was found. */
  availableStatus?: string[] | null;
  /** Null when nothing waits. */
  policyPending?: PolicyPending | null;
}

/** A person whose policies were added without any action of the user. */
export interface VerifiedMember {
  familyMemberId?: Id | null;
  name?: string;
  policyCount?: number;
  categoryWiseData?: CategoryPolicies[] | null;
}

/** What one import has found. */
export interface ImportFindings {
  familyReviewResponseList?: FamilyReviewEntry[] | null;
  fpvtVerifiedList?: VerifiedMember[] | null;
  rejectedData?: PolicyPending['rejectedData'] | null;
}
