import { useState } from 'react';
import type { AccessKeyMember } from '@/api/types/accessKey';
import { mergeChanges } from '@/common/merge';
import { type AccessForm, formOf } from './accessForm';

/**
 * The form of a member's access. It is filled from the record. When that changes, perhaps on another phone, the user's
 * edits stay.
 */
export function useAccessForm(record: AccessKeyMember | undefined) {
  const [filled, setFilled] = useState({ member: record, form: formOf(record) });
  const { member, form } = filled;
  if (record && record !== member && JSON.stringify(record) !== JSON.stringify(member)) {
    setFilled({ member: record, form: mergeChanges([formOf(member)], form, formOf(record)) });
  }

  const change = (update: (form: AccessForm) => AccessForm) =>
    setFilled((last) => ({ ...last, form: update(last.form) }));
  return { member, form, change };
}
