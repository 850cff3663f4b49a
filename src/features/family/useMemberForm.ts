import { useRef, useState } from 'react';
import type { FormHandle } from '@/ui/FormScroll';
import { birthDateError, nameError } from './rules';

interface Values {
  name?: string;
  dob?: string;
}

/** The name and date of birth of one member. What the user changes lies over the values given, which may come late. */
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
    /** Lets both fields complain, and tells whether they have nothing to complain of. */
    submit: () => {
      setIsSubmitted(true);
      place.current?.showFirstError();
      return !errors.name && !errors.dob;
    },
  };
}
