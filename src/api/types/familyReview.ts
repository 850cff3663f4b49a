import type { DayText, Id } from './common';
import type { CategoryPolicies, PolicyPending } from './policies';

/** A person in whose name policies were found that wait for the user. */
export interface FamilyReviewEntry {
  /** Screens find the entry by it. */
  name: string;
  familyMemberId?: Id | null;
  /** Of somebody who is not in the family yet. */
  suggestedFMId?: Id;
  photoLink?: string | null;
  relation?: string;
  gender?: string;
  dob?: DayText;
  policyCount?: number;
  /** The user has dropped the person for good. */
  skipMember?: boolean;
  /** One text for each place in which the person was found. */
  availableStatus?: string[];
  /** Null when nothing waits. */
  policyPending?: PolicyPending | null;
}

/** Somebody whose policies were added without the user's doing. */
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
  rejectedData?: PolicyPending['rejectedData'];
}
