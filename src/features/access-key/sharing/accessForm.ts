import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { isShared, toggled } from '../picking/rules';
import { type Contacts, contactOf, type Way } from './contacts';

/** The policies that a member can see, and the ways to notify them. */
export interface AccessForm {
  /** All policies that were shared or picked since the form was filled. A deselected policy stays in this list. */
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

/** Selects or deselects policies. A policy that is new to the form is taken from `shareable`. */
export function withToggled(form: AccessForm, ids: Id[], shareable: AccessKeyPolicy[]): AccessForm {
  const isNew = ({ policyId }: AccessKeyPolicy) =>
    ids.includes(policyId) && !form.policies.some((policy) => policy.policyId === policyId);
  return {
    ...form,
    policies: [...form.policies, ...shareable.filter(isNew)],
    selection: toggled(form.selection, ids),
  };
}

/** Everything that a user can change in a form, by name. The name of a policy is its id. */
const answersOf = ({ policies, selection, contacts: { whatsapp, email }, sharesLater }: AccessForm) => ({
  ...Object.fromEntries(policies.map(({ policyId }) => [String(policyId), selection.includes(policyId)])),
  whatsapp: whatsapp.value,
  whatsappIsOn: whatsapp.isOn,
  email: email.value,
  emailIsOn: email.isOn,
  sharesLater,
});

/** The names of the answers that were changed since the form was filled. */
export function changedIn(left: AccessForm, filled: AccessForm) {
  const before: Record<string, unknown> = answersOf(filled);
  // A policy that the filled form didn't have wasn't shared.
  return Object.entries(answersOf(left)).flatMap(([name, value]) => (value === (before[name] ?? false) ? [] : [name]));
}

/** The access as it is now, with the user's own changes laid over it. */
export function laidOver(now: AccessForm, left: AccessForm, changed: readonly string[]): AccessForm {
  const last = (name: string) => (changed.includes(name) ? left : now);
  const isSeen = ({ policyId }: AccessKeyPolicy) => last(String(policyId)).selection.includes(policyId);
  const isNew = ({ policyId }: AccessKeyPolicy) => !now.policies.some((policy) => policy.policyId === policyId);
  const policies = [...now.policies, ...left.policies.filter((policy) => isNew(policy) && isSeen(policy))];
  const contact = (way: Way) => {
    const next = contactOf(last(way).contacts[way].value, last(`${way}IsOn`).contacts[way].isOn);
    const { value, text, error } = left.contacts[way];
    // The editor may hold a text that isn't added yet.
    return text === value ? next : { ...next, text, error };
  };
  return {
    policies,
    selection: policies.filter(isSeen).map(({ policyId }) => policyId),
    contacts: { whatsapp: contact('whatsapp'), email: contact('email') },
    sharesLater: last('sharesLater').sharesLater,
  };
}
