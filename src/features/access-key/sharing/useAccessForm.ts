import { useState } from 'react';
import type { AccessKeyMember, AccessKeyPolicy } from '@/api/types/accessKey';
import type { Id } from '@/api/types/common';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { isShared, toggled } from '../picking/rules';
import { type Contacts, contactOf } from './contacts';

interface AccessForm {
  isOff: boolean;
  /** Whatever was shared or picked since the form was filled; it never shrinks. */
  policies: AccessKeyPolicy[];
  selection: Id[];
  contacts: Contacts;
  sharesLater: boolean;
}

export function formOf(member: AccessKeyMember | undefined): AccessForm {
  const policies = member?.familyPolicyDetailsList ?? [];
  const isOff = member?.status === 'Disabled';
  return {
    isOff,
    policies,
    selection: policies.filter((policy) => isOff || isShared(policy)).map(({ policyId }) => policyId),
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

/**
 * What is changed of a member's access. It is filled from the record at each visit, and again when that has changed: a
 * reply that brings the same leaves the user's edits alone, and so does one that fails.
 */
export function useAccessForm(record: AccessKeyMember | undefined) {
  const isFocused = useScreenFocus();
  const [filled, setFilled] = useState({ isFocused, member: record, form: formOf(record) });
  const { member } = filled;

  const isVisit = isFocused && !filled.isFocused;
  const isChanged = record && record !== member && JSON.stringify(record) !== JSON.stringify(member);
  if (record && (isVisit || isChanged)) setFilled({ isFocused, member: record, form: formOf(record) });
  else if (isFocused !== filled.isFocused) setFilled({ ...filled, isFocused });

  const change = (update: Partial<AccessForm> | ((form: AccessForm) => AccessForm)) =>
    setFilled((last) => ({
      ...last,
      form: typeof update === 'function' ? update(last.form) : { ...last.form, ...update },
    }));
  return { member, form: filled.form, change };
}
