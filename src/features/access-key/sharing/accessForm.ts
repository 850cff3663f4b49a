import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { isShared, toggled } from '../picking/rules';
import { type Contacts, contactOf, type Way } from './contacts';

/** What a member is to see, and how they are told. */
export interface AccessForm {
  /** Whatever was shared or picked since the form was filled; it never shrinks. */
  policies: AccessKeyPolicy[];
  selection: readonly Id[];
  contacts: Contacts;
  sharesLater: boolean;
}

export function formOf(member: AccessKeyMember | undefined): AccessForm {
  const policies = member?.familyPolicyDetailsList ?? [];
  return {
    policies,
    selection: policies.filter(isShared).map(({ policyId }) => policyId),
    contacts: {
      whatsapp: contactOf(member?.whatsappNumber, !!member?.notifyWhatsapp),
      email: contactOf(member?.email, !!member?.notifyEmail),
    },
    sharesLater: !!member?.isGrantAccessToPolicy,
  };
}

/** Policies change sides; those that the form doesn't know yet come from what can be shared. */
export function withToggled(form: AccessForm, ids: Id[], shareable: AccessKeyPolicy[]): AccessForm {
  const isNew = ({ policyId }: AccessKeyPolicy) =>
    ids.includes(policyId) && !form.policies.some((policy) => policy.policyId === policyId);
  return {
    ...form,
    policies: [...form.policies, ...shareable.filter(isNew)],
    selection: toggled(form.selection, ids),
  };
}

/** What a user can change in a form, each by a name: the policies by their ids. */
const answersOf = ({ policies, selection, contacts: { whatsapp, email }, sharesLater }: AccessForm) => ({
  ...Object.fromEntries(policies.map(({ policyId }) => [String(policyId), selection.includes(policyId)])),
  whatsapp: whatsapp.value,
  whatsappIsOn: whatsapp.isOn,
  email: email.value,
  emailIsOn: email.isOn,
  sharesLater,
});

/** What was changed in a form since it was filled. */
export function changedIn(left: AccessForm, filled: AccessForm) {
  const before: Record<string, unknown> = answersOf(filled);
  // A policy that the filled form didn't have wasn't shared.
  return Object.entries(answersOf(left)).flatMap(([name, value]) => (value === (before[name] ?? false) ? [] : [name]));
}

/** What is held by now, with only that as the user has left it which they have changed. */
export function laidOver(now: AccessForm, left: AccessForm, changed: readonly string[]): AccessForm {
  const last = (name: string) => (changed.includes(name) ? left : now);
  const isSeen = ({ policyId }: AccessKeyPolicy) => last(String(policyId)).selection.includes(policyId);
  const isNew = ({ policyId }: AccessKeyPolicy) => !now.policies.some((policy) => policy.policyId === policyId);
  const policies = [...now.policies, ...left.policies.filter((policy) => isNew(policy) && isSeen(policy))];
  const contact = (way: Way) => contactOf(last(way).contacts[way].value, last(`${way}IsOn`).contacts[way].isOn);
  return {
    policies,
    selection: policies.filter(isSeen).map(({ policyId }) => policyId),
    contacts: { whatsapp: contact('whatsapp'), email: contact('email') },
    sharesLater: last('sharesLater').sharesLater,
  };
}
