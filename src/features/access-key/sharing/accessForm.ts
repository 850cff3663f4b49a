import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import type { SharedPolicies } from '@/store';
import { isShared } from '../picking/rules';
import { type Contacts, contactOf } from './contacts';

/** The policies that a member can see, and the ways to notify them. */
export interface AccessForm {
  shared: SharedPolicies;
  contacts: Contacts;
  sharesLater: boolean;
}

/** The selected policies. The others are named too, because `mergeChanges` looks only at what is named. */
export const sharedIn = (
  policies: AccessKeyPolicy[],
  isSelected: (policy: AccessKeyPolicy) => boolean,
): SharedPolicies => Object.fromEntries(policies.map((policy) => [policy.policyId, isSelected(policy) || undefined]));

export const formOf = (member: AccessKeyMember | undefined): AccessForm => ({
  shared: sharedIn(member?.familyPolicyDetailsList ?? [], isShared),
  contacts: {
    whatsapp: contactOf(member?.whatsappNumber, !!member?.notifyWhatsapp),
    email: contactOf(member?.email, !!member?.notifyEmail),
  },
  sharesLater: !!member?.isGrantAccessToPolicy,
});

/** Selects or deselects policies. */
export const withToggled = (form: AccessForm, ids: Id[]): AccessForm => ({
  ...form,
  shared: { ...form.shared, ...Object.fromEntries(ids.map((id) => [id, form.shared[id] ? undefined : true])) },
});

/** The policies of a member's record, and those that the form adds. */
export function policiesIn({ shared }: AccessForm, member: AccessKeyMember | undefined, shareable: AccessKeyPolicy[]) {
  const listed = member?.familyPolicyDetailsList ?? [];
  const isNew = ({ policyId }: AccessKeyPolicy) =>
    shared[policyId] && !listed.some((each) => each.policyId === policyId);
  return [...listed, ...shareable.filter(isNew)];
}
