import { useRef, useState } from 'react';
import type { FormHandle } from '@/ui/FormScroll';
import { birthDateError, nameError } from './rules';

interface Values {
  name?: string;
  dob?: string;
}

/** The name and date of birth of one member. The given values may load late. The user's changes are kept over them. */
export function useMemberForm(given: Values, relation: string | null | undefined) {
  const [changes, setChanges] = useState<Values>({});
  const [isSubmitted, setIsSubmitted] = useState(false);
  const place = useRef<FormHandle>(null);
  const { name = '', dob = '' } = { ...given, ...changes };

  const errors = { name: nameError(name), dob: birthDateError(dob, relation) };
  return {
    /** For the `SheetStep` that shows it. */
    place,
    name,
    dob,
    changes,
    errors,
    isSubmitted,
    isTyped: changes.name !== undefined,
    isFilled: !!name && !!dob,
    setName: (typed: string) => setChanges((before) => ({ ...before, name: typed })),
    setDob: (picked: string) => setChanges((before) => ({ ...before, dob: picked })),
    /** Shows the errors of both fields, and gives whether there are none. */
    submit: () => {
      setIsSubmitted(true);
      place.current?.showFirstError();
      return !errors.name && !errors.dob;
    },
  };
}
