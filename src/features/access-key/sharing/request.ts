import type { AccessKeyGrantRequest, AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { AccessForm } from './accessForm';

type Entry = AccessKeyGrantRequest['policyDetailsList'][number];

const entryOf = (
  { policyId, policyOwnerFamilyId, isGroupPolicy }: AccessKeyPolicy,
  status: Entry['status'],
): Entry => ({ policyId, status, policyOwnerFamilyId, isGroupPolicy });

export const FREQUENCY = 'Quarterly';

/** The request names the shared policies first, then all others as revoked. */
export function requestOf(
  { familyId, mobileNumber }: Pick<AccessKeyMember, 'familyId' | 'mobileNumber'>,
  { shared, contacts, sharesLater }: AccessForm,
  policies: AccessKeyPolicy[],
): AccessKeyGrantRequest {
  const isSeen = ({ policyId }: AccessKeyPolicy) => shared[policyId];
  return {
    familyId,
    mobileNumber,
    email: contacts.email.value || undefined,
    whatsappNumber: contacts.whatsapp.value || undefined,
    notificationFrequency: FREQUENCY,
    notifyEmail: contacts.email.isOn,
    notifyWhatsapp: contacts.whatsapp.isOn,
    notifySms: false,
    status: 'Enabled',
    isGrantAccessToPolicy: sharesLater,
    policyDetailsList: [
      ...policies.filter(isSeen).map((policy) => entryOf(policy, 'Assigned')),
      ...policies.filter((policy) => !isSeen(policy)).map((policy) => entryOf(policy, 'Revoked')),
    ],
  };
}
