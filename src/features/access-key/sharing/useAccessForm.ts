import { useState } from 'react';
import type { AccessKeyMember } from '@/api/types/accessKey';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { type AccessForm, formOf } from './accessForm';

/**
 * The form of a member's access. It is filled from the record at each visit, and again when the record has changed. A
 * reply that fails or brings the same record keeps the user's edits.
 */
export function useAccessForm(record: AccessKeyMember | undefined) {
  const isFocused = useScreenFocus();
  const [filled, setFilled] = useState({ isFocused, member: record, form: formOf(record) });
  const { member } = filled;

  const isVisit = isFocused && !filled.isFocused;
  const isChanged = record && record !== member && JSON.stringify(record) !== JSON.stringify(member);
  if (record && (isVisit || isChanged)) setFilled({ isFocused, member: record, form: formOf(record) });
  else if (isFocused !== filled.isFocused) setFilled({ ...filled, isFocused });

  const change = (update: (form: AccessForm) => AccessForm) =>
    setFilled((last) => ({ ...last, form: update(last.form) }));
  return { member, form: filled.form, change };
}
