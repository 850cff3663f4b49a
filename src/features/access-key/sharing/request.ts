import type { AccessKeyGrantRequest, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import type { Contacts } from './contacts';

type Entries = AccessKeyGrantRequest['policyDetailsList'];

const entryOf = (
  { policyId, policyOwnerFamilyId, isGroupPolicy }: AccessKeyPolicy,
  status: Entries[number]['status'],
): Entries[number] => ({ policyId, status, policyOwnerFamilyId, isGroupPolicy });

/** The policies that are to be seen, in their own order. */
export const sharedEntries = (policies: AccessKeyPolicy[], selection: readonly Id[]) =>
  policies.filter(({ policyId }) => selection.includes(policyId)).map((policy) => entryOf(policy, 'Assigned'));

/** What was in the member's list when it came and isn't selected any more, also what had been withdrawn before. */
export const withdrawnEntries = (loaded: AccessKeyPolicy[], selection: readonly Id[]) =>
  loaded.filter(({ policyId }) => !selection.includes(policyId)).map((policy) => entryOf(policy, 'Revoked'));

interface Grant {
  familyId: Id;
  mobileNumber: string | undefined;
  contacts: Contacts;
  sharesLater: boolean;
  policyDetailsList: Entries;
}

export const FREQUENCY = 'Quarterly';

export const requestOf = ({ contacts, sharesLater, ...grant }: Grant): AccessKeyGrantRequest => ({
  ...grant,
  email: contacts.email.value || undefined,
  whatsappNumber: contacts.whatsapp.value || undefined,
  notificationFrequency: FREQUENCY,
  notifyEmail: contacts.email.isOn,
  notifyWhatsapp: contacts.whatsapp.isOn,
  notifySms: false,
  status: 'Enabled',
  isGrantAccessToPolicy: sharesLater,
});
