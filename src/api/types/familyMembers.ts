import type { DayText, Id } from './common';

export interface FamilyMember {
  id?: Id;
  familyMemberId: Id;
  name: string;
  relation?: string;
  dob?: DayText;
  photoLink?: string | null;
  insuredStatus?: boolean;
  familyMemberLabel?: string;
  /** Policies are shared with the member. */
  assigned?: boolean;
  mobileNumber?: string;
  whatsapp?: string;
  email?: string;
}

/** A person found in the user's policy documents. */
export interface SuggestedFamilyMember {
  suggestedFMId: Id;
  name: string;
  dob?: DayText;
  relation?: string;
  gender?: string;
  /** One text for each policy in which the person was found. */
  availableStatus?: string[] | null;
  skipMember?: boolean;
}

export interface Family {
  userDetails?: { fullName?: string; clientId?: Id; profileImageUrl?: string; familyMemberId?: Id | null } | null;
  familyMemberList?: FamilyMember[] | null;
  suggestedFamilyMemberList?: SuggestedFamilyMember[] | null;
}

export interface FamilyRelations {
  availableRelations?: string[] | null;
  availableRelationsWithCount?: Record<string, number> | null;
  otherAvailableRelations?: string[] | null;
}

/** With `familyMemberId` a member is edited, else one is added. */
export interface FamilyMemberForm {
  familyMemberId?: Id;
  suggestedFMId?: Id;
  name: string;
  dob?: DayText;
  relation?: string;
  insuredStatus?: boolean;
  photoLink?: string | null;
  avatarId?: number;
}

export interface StoredPicture {
  S3link: string;
  message?: string;
}

export interface Avatar {
  id?: Id;
  link: string;
  /** The relations that the face fits. */
  relations?: string[] | null;
}
