import type { InsurerDetails, MotorDetails } from './policies';
import type { Flag, Id } from './values';

export interface AccessKeyPolicy {
  policyId: Id;
  /** "Assigned" while the policy is shared. */
  status?: string;
  /** Null for the user's own. */
  policyOwnerFamilyId?: Id | null;
  isGroupPolicy?: boolean;
  policyNumber?: string;
  certificateNumber?: string;
  cardNumber?: string;
  groupProductTypeDisplayName?: string;
  corporateName?: string;
  categoryName?: string;
  subCategoryId?: number;
  subCategoryName?: string;
  planName?: string;
  policyStatus?: string;
  paymentFrequency?: string;
  insurerDetails?: InsurerDetails | null;
  /** The insurer's, in the list of what is shared with a member. */
  logo?: string;
  name?: string;
  motor?: MotorDetails | null;
  vehicleRegistrationNumber?: string;
}

export interface Notices {
  /** "Monthly", "Quarterly", "Twice a year" or "Yearly". */
  notificationFrequency?: string;
  notifySms?: Flag;
  notifyEmail?: Flag;
  notifyWhatsapp?: Flag;
}

/** A member with whom the user shares policies. */
export interface AccessKeyMember extends Notices {
  familyId: Id;
  name?: string;
  relation?: string;
  profileUrl?: string | null;
  status?: 'Enabled' | 'Disabled';
  email?: string;
  mobileNumber?: string;
  whatsappNumber?: string;
  isGrantAccessToPolicy?: Flag;
  familyPolicyDetailsList?: AccessKeyPolicy[] | null;
}

export interface ClientAccess {
  familyDetailsList?: AccessKeyMember[] | null;
}

/** One change in the history of a member's access. The last entry of a list is the oldest. */
export interface AccessKeyHistoryEntry extends Notices {
  status?: string;
  updatedAt?: string;
}

export interface AccessKeyHistory {
  historyDetails?: AccessKeyHistoryEntry[] | null;
}

export interface ShareablePolicies {
  familyId: Id;
  policyDetails?: AccessKeyPolicy[] | null;
}

export interface AccessKeyGrantRequest {
  familyId?: Id;
  email?: string;
  mobileNumber?: string;
  whatsappNumber?: string;
  notificationFrequency: string;
  notifyEmail: boolean;
  notifyWhatsapp: boolean;
  notifySms: false;
  status: 'Enabled';
  policyDetailsList: {
    policyId: Id;
    status: 'Assigned' | 'Revoked';
    policyOwnerFamilyId?: Id | null;
    isGroupPolicy?: boolean;
  }[];
  isGrantAccessToPolicy: boolean;
}
