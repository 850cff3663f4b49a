import type { AxiosProgressEvent } from 'axios';
import type { MemberId } from '@/common/members';
import { at } from '../address';
import { get, post } from '../endpointClients';
import {
  DIGILOCKER_SYNC_PATH,
  DIGILOCKER_SYNC_STATUS_PATH,
  EMAIL_SYNC_DETAILS_PATH,
  POLICY_SYNC_CURRENT_SYNC_COUNT_PATH,
  POLICY_SYNC_STATUS_PATH,
  SAVE_GMAIL_AUTH_TOKEN_PATH,
  UPDATE_SYNC_STATUS_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  DigiLockerConsent,
  DigiLockerStatus,
  DocumentConfirmation,
  ForwardingAddresses,
  GmailAuthorization,
  GmailRenewals,
  LinkedSources,
  SyncCounts,
  SyncStatusReply,
  UploadedDocument,
} from '../types/policyImports';

interface Upload {
  familyMemberId?: MemberId;
  motorVehicleId?: Id | null;
  /** The document belongs to this policy. */
  policyId?: Id | null;
  onUploadProgress?: (progress: AxiosProgressEvent) => void;
}

/** `form` holds "policyDoc" and "isScannedUpload". */
export const documentsUpload = (
  form: FormData,
  { familyMemberId, policyId, motorVehicleId, onUploadProgress }: Upload = {},
) =>
  post<UploadedDocument>('dashboardClient', '/uploadPolicyDoc', form, {
    headers: { familyMemberId },
    params: { policyId, motorVehicleId },
    onUploadProgress,
  });

export const documentsUploadForFamily = (
  form: FormData,
  { familyMemberId, policyId, motorVehicleId, onUploadProgress }: Upload,
) =>
  post<UploadedDocument>('familyShortSummary', '/uploadPolicyDoc', form, {
    headers: { familyMemberId },
    params: { policyId, motorVehicleId },
    onUploadProgress,
  });

export const documentsDelete = (documents: { documentIds: Id[] }) =>
  post<unknown>('dashboardClient', '/deleteUpload', documents);

type ForMember<Payload> = [{ familyMemberId: MemberId }, { payload: Payload }];

export const documentsDeleteForFamily = ([{ familyMemberId }, { payload }]: ForMember<{ documentIds: Id[] }>) =>
  post<unknown>('familyShortSummary', '/deleteUpload', payload, { headers: { familyMemberId } });

export const documentsConfirm = (documents: DocumentConfirmation) =>
  post<unknown>('dashboardClient', '/confirmUpload', documents);

export const documentsConfirmForFamily = ([{ familyMemberId }, { payload }]: ForMember<DocumentConfirmation>) =>
  post<unknown>('familyShortSummary', '/confirmUpload', payload, { headers: { familyMemberId } });

export const getDigiLockerData = (familyMemberId?: MemberId, motorVehicleId?: Id | null) =>
  get<DigiLockerConsent>('digiLocker', '/digiLocker', { params: { familyMemberId, motorVehicleId } });

export const getFamilyDigilockerData = (familyMemberId: MemberId) =>
  get<DigiLockerConsent>('digiLocker', '/digiLocker', { params: { familyMemberId } });

export const callGetDigilockerSyncDetailsApi = (params: { motorVehicleId?: Id | null; familyMemberId?: MemberId }) =>
  serviceClient.get<DigiLockerConsent>(DIGILOCKER_SYNC_PATH(), { params });

export const getSyncStatus = (transactionId: Id) =>
  get<DigiLockerStatus>('syncStatus', at`/syncStatus/${transactionId}`);

export const callGetDigilockerSyncStatusApi = (transactionId: Id, isQuiet?: boolean) =>
  serviceClient.get<DigiLockerStatus>(DIGILOCKER_SYNC_STATUS_PATH(transactionId), { isQuiet });

export const digilockerUnlinkCalling = () => get<unknown>('digiLocker', '/digiLocker/unLink');

export const dataSourceSettings = () => get<LinkedSources>('dataSource', '/profile/setting');

/** `data` is "OAuth credentials saved successfully!!" when the mailbox is linked. */
export const callSaveGmailAuthApi = (authorization: GmailAuthorization) =>
  serviceClient.post<string>(SAVE_GMAIL_AUTH_TOKEN_PATH(), authorization);

export const callGetEmailSyncDetailsApi = () => serviceClient.get<unknown>(EMAIL_SYNC_DETAILS_PATH());

export const emailSyncCalling = (emailId: string) => post<unknown>('digiLocker', at`/syncEmail?emailId=${emailId}`);

export const emailUnlinkCalling = (emailId: string) => post<unknown>('digiLocker', at`/unlinkEmail?emailId=${emailId}`);

export const getVerifiedEmailCalling = () => get<GmailRenewals>('upcomingPayments', '/getRevokedEmailIds');

export const getRegisteredMailCalling = () => get<ForwardingAddresses>('policyForward', '/getAllRegisteredEmailIds');

export const policyVerifyEmailCalling = (address: { emailId: string }) =>
  post<unknown>('policyForward', '/verifyEmail', address);

export const policyAuthOtpCalling = (check: { otp: string; emailId: string; appsFlyerId?: string }) =>
  post<unknown>('policyForward', '/authenticateOtp', check, { keepsSession: true });

export const policyUnlinkEmailCalling = (address: { id: Id; emailId: string }) =>
  post<unknown>('policyForward', '/unlinkEmail', address);

export const getPolicyStatusCalling = () => get<SyncStatusReply>('statusClient', '/syncStatus');

export const callPolicySyncStatusApi = () => serviceClient.get<SyncStatusReply>(POLICY_SYNC_STATUS_PATH());

export const callPolicySyncCurrentSyncCountApi = (params: { source: string; syncEventId: Id }) =>
  serviceClient.get<SyncCounts>(POLICY_SYNC_CURRENT_SYNC_COUNT_PATH(), { params });

/** The user has looked at an import that is over. */
export const callUpdateSyncStatusApi = (syncId: Id) =>
  serviceClient.get<unknown>(UPDATE_SYNC_STATUS_PATH(), { params: { syncId } });

/** The user also gets WhatsApp messages about imports. */
export const getWhatsappEnableCalling = (enabled: boolean) =>
  post<unknown>('whatsAppStatus', at`?whatsAppEnable=${enabled}`);
