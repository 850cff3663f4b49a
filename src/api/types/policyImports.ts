import type { Id } from './common';

export interface UploadedDocument {
  documentId: Id;
}

export interface DocumentConfirmation {
  documentIds: Id[];
  uploadedJpgsBelongToSamePolicy?: boolean;
  motorVehicleId?: Id | null;
}

/** One page of the document service where the user allows or refuses the access. */
export interface DigiLockerConsent {
  transaction_id: string;
  link: string;
}

export interface DigiLockerStatus {
  /** Missing until the user has answered. */
  syncStatus?: 'SYNCED' | 'DENIED';
}

export interface LinkedSources {
  /** `status` is true while the account is synced. */
  gmailDetails?: { gmailId: string; status?: boolean }[] | null;
  digiLockerDetails?: { digiLockerId?: Id; status?: boolean } | null;
}

export interface GmailAuthorization {
  emailId: string;
  oAuthService: 'GOOGLE';
  authorizationCode: string | null;
  tokenDetails: null;
  motorVehicleId?: Id;
}

export interface ForwardingAddresses {
  policyForwardEmails?: { id: Id; email: string }[] | null;
}

export interface GmailRenewals {
  expiredGmailList?: { emailId: string }[] | null;
  expiringGmailList?: { emailId: string; expiringInDays?: number }[] | null;
}

export interface SyncStage {
  /** "FETCH", "ANALYZE" or another name. */
  stageName: string;
  stageDescription?: string;
  message?: string;
  isInProgress?: boolean;
  hasErrors?: boolean;
  showCard?: boolean;
}

/** One run of an import. */
export interface SyncEntry {
  id: string;
  eventId: string;
  syncId: string;
  /** "Email", "DigiLocker", "ManualUpload", "Email_Forward", "Manual Entry" or "CAMS_AA". */
  syncType: string;
  syncStatus?: string;
  actionRequired?: boolean;
  syncStartDate?: string;
  policyCount?: number;
  familyMembersCount?: number;
  rejectedPolicy?: number;
  syncStages?: SyncStage[] | null;
}

export interface SyncStatusReply {
  /** Seconds until the app asks again. */
  refreshFrequency?: number;
  syncList?: SyncEntry[] | null;
  otherSyncMethods?: string[] | null;
  isNotifyWhatsAppEnabled?: boolean;
}

/** How much of one import waits for the user. */
export interface SyncCounts {
  policyActionRequiredCount?: number;
  famMemberActionRequiredCount?: number;
}
