import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { isShared, toggled } from '../picking/rules';
import { type Contacts, contactOf } from './contacts';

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

/** Each field as the user has left it, or as it is by now where they haven't touched it. */
const merged = <Fields extends object>(now: Fields, filled: Fields, left: Fields) => {
  const isTouched = (field: keyof Fields) => left[field] !== filled[field];
  const fields = Object.keys(left) as (keyof Fields)[];
  return Object.fromEntries(fields.map((field) => [field, (isTouched(field) ? left : now)[field]])) as Fields;
};

interface Change {
  /** What was held when the form was filled. */
  filled: AccessForm;
  /** How the user has left the form. */
  left: AccessForm;
  /** What earlier saves have added, where there were any without an answer: the server may have done them or not. */
  unsure?: readonly Id[];
}

/** What is held by now, with only that changed which the user has changed. */
export function laidOver(now: AccessForm, { filled, left, unsure }: Change): AccessForm {
  const isSeen = ({ policyId }: AccessKeyPolicy) => {
    const isChosen = left.selection.includes(policyId);
    const isTouched = isChosen !== filled.selection.includes(policyId) || !!unsure?.includes(policyId);
    return isTouched ? isChosen : now.selection.includes(policyId);
  };
  const isNew = ({ policyId }: AccessKeyPolicy) => !now.policies.some((policy) => policy.policyId === policyId);
  const policies = [...now.policies, ...left.policies.filter((policy) => isNew(policy) && isSeen(policy))];
  const selection = policies.filter(isSeen).map(({ policyId }) => policyId);
  // What was changed in an earlier save and back again isn't untouched.
  if (unsure) return { ...left, policies, selection };
  return {
    policies,
    selection,
    contacts: {
      whatsapp: merged(now.contacts.whatsapp, filled.contacts.whatsapp, left.contacts.whatsapp),
      email: merged(now.contacts.email, filled.contacts.email, left.contacts.email),
    },
    sharesLater: left.sharesLater === filled.sharesLater ? now.sharesLater : left.sharesLater,
  };
}
