import type { Id } from './common';

export interface SosContact {
  id?: Id;
  name: string;
  mobileNumber: string;
  primaryContact?: boolean;
  status?: 'Active' | 'Inactive';
  profileUrl?: string | null;
}

export interface SosContacts {
  emergencyContactDetails?: SosContact[] | null;
  familyDoctorDetails?: SosContact[] | null;
  insuranceAgentDetails?: SosContact[] | null;
  mechanicDetails?: SosContact[] | null;
}

export interface SosHomeDetails extends SosContacts {
  paymentDone?: boolean;
  sosContactsAdded?: boolean;
  sosIsSkip?: boolean;
  /** The user holds an active policy. */
  policyAdded?: boolean;
}

export interface SosActivation {
  referenceId: Id;
  amountPaid?: number | string;
  formattedDateValidFrom?: string;
  formattedDateValidTo?: string;
}

export interface SosReceipt {
  /** Missing while the receipt is being made. */
  docLink?: string;
  content?: string;
}

export interface SosVideo {
  id: Id;
  url: string;
  /** What a screen reader says for it. */
  title?: string;
}

export interface RsaMakeRecord {
  make: string;
  logo?: string;
  /** Several numbers are separated by "/". */
  rsaNumber: string;
}

export interface SosFollowUpQuestion {
  id: Id;
  question: string;
  response?: string;
  /** Used when `response` is empty. */
  response1?: string;
  finalResponse?: string;
}

export interface SosChatOption {
  id: Id;
  optionName: string;
  response?: string;
  response1?: string;
  followUpQuestions?: SosFollowUpQuestion[] | null;
}

export interface SosChatScript {
  welcomeMessage?: string;
  options?: SosChatOption[] | null;
}

export interface SosLead {
  sosCategory: string;
  sosSubCategory: '';
  otherDescription: string;
}
