import type { DayText, Id } from './common';

export interface UserProfile {
  fullName?: string;
  dob?: DayText;
  gender?: string;
  maritalStatus?: string;
  annualIncome?: string;
  pincode?: string | number | null;
  city?: string | null;
  state?: string | null;
  mobileNumber?: string;
  emailAddress?: string;
  primaryEmailVerified?: boolean;
  alternateMobileNumber?: string;
  alternateEmailAddress?: string;
  secondaryEmailVerified?: boolean;
  isWhitelisted?: boolean;
  profileImageUrl?: string;
  /** How complete it is, as "60%". */
  profileStatus?: string;
}

/** The whole profile goes with every change. */
export interface ProfileForm {
  name?: string;
  gender?: string;
  dob?: DayText;
  pincode?: string | number | null;
  city?: string | null;
  state?: string | null;
  annualIncome?: string;
  maritalStatus?: string;
  alternateMobileNumber?: string;
  alternateEmailAddress?: string;
  profileImageUrl?: string;
}

export interface StoredProfilePicture {
  message?: string;
  profileImageUrl?: string;
}

export interface PincodePlace {
  city?: string;
  state?: string;
}

export interface SupportRequest {
  subject: string;
  category: string;
  query: string;
  /** The ids of the attachments; null for one that did not arrive. */
  link: (Id | null)[];
}

export interface SupportChoice {
  id: Id;
  value: string;
}

export interface FrequentQuestion {
  id?: Id;
  question: string;
  answer: string;
}

/** The types of the legal texts. */
export type LegalText =
  'privacy_policy' | 't&c_policy' | 'experian_policy' | 'disclaimer_policy' | 'sos_t&c_policy' | '';

export interface LegalTextContent {
  /** HTML. */
  content: string;
}
