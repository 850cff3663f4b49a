import { useEffect, useEffectEvent, useRef } from 'react';
import { store } from '@/store';
import { getInsuredMembersAsyncAction } from '@/store/actions';

/** Milliseconds after the last typed character. */
const PAUSE = 1000;

/** False if the number belongs to a policy of the portfolio that can insure nobody else. */
const look = (number: string) =>
  getInsuredMembersAsyncAction(number, 'Verified').then(
    () => true,
    // The user has seen any other failure, and can go on.
    (failure: { message?: string }) => failure.message !== 'MAX_INSURED_MEMBER',
  );

interface PolicyLookupOptions {
  isOn: boolean;
  onTaken: () => void;
  /** The form may belong to another family member now. */
  onFree: () => void;
}

/** Looks up whether a typed number belongs to a policy that the user has already. */
export function usePolicyLookup({ isOn, onTaken, onFree }: PolicyLookupOptions) {
  const due = useRef<{ number: string; timer: ReturnType<typeof setTimeout> }>(undefined);
  /** The look-up of the present number. */
  const current = useRef<Promise<boolean>>(undefined);

  const begin = async () => {
    if (!due.current) return;
    const { number, timer } = due.current;
    clearTimeout(timer);
    due.current = undefined;
    const { draft, policyDetails } = store.getState().addPolicyState;
    // Another kind or insurer begins the form anew, without the number.
    if (policyDetails.policyNumber !== number) return;
    const lookup = look(number);
    current.current = lookup;
    const isFree = await lookup;
    // The store may hold a form by now that a link has begun above this one.
    if (current.current !== lookup || store.getState().addPolicyState.draft !== draft) return;
    if (isFree) onFree();
    else onTaken();
  };

  const change = (number: string) => {
    clearTimeout(due.current?.timer);
    current.current = undefined;
    due.current = number ? { number, timer: setTimeout(begin, PAUSE) } : undefined;
  };

  /** Waits until the present number has been looked up; false if it is taken. */
  const settle = async () => {
    let isFree = true;
    do {
      void begin();
      isFree = (await current.current) ?? true;
    } while (due.current);
    return isFree;
  };

  // A form that was left half-finished may hold a number that was never looked up.
  const lookAgain = useEffectEvent(() => {
    const { policyNumber, policyId } = store.getState().addPolicyState.policyDetails;
    if (isOn && policyNumber && !policyId) change(policyNumber);
  });
  useEffect(() => {
    lookAgain();
    return () => {
      clearTimeout(due.current?.timer);
      // The screen has closed: a late answer is ignored.
      current.current = undefined;
    };
  }, []);

  return { change, settle };
}
