import { useState } from 'react';
import { birthDateError, nameError } from './rules';

interface Start {
  name?: string;
  dob?: string;
}

/** The name and date of birth of one member. Other starting values, compared by what they say, begin a new form. */
export function useMemberForm({ name = '', dob = '' }: Start, relation: string | null | undefined) {
  const first = { start: `${name}\n${dob}`, name, dob, isTyped: false, isSubmitted: false };
  const [form, setForm] = useState(first);
  if (form.start !== first.start) setForm(first);

  const errors = { name: nameError(form.name), dob: birthDateError(form.dob, relation) };
  return {
    ...form,
    errors,
    isFilled: !!form.name && !!form.dob,
    setName: (typed: string) => setForm((before) => ({ ...before, name: typed, isTyped: true })),
    setDob: (picked: string) => setForm((before) => ({ ...before, dob: picked })),
    /** Lets both fields complain, and tells whether they have nothing to complain of. */
    submit: () => {
      setForm((before) => ({ ...before, isSubmitted: true }));
      return !errors.name && !errors.dob;
    },
  };
}
