import { useEffect, useEffectEvent, useRef } from 'react';
import { store } from '@/store';
import { getInsuredMembersAsyncAction } from '@/store/actions';

/** After the last letter of a number. */
const PAUSE = 1000;

/** Gives false for the number of a policy that is in the portfolio and can't take anybody in. */
const look = (number: string) =>
  getInsuredMembersAsyncAction(number, 'Verified').then(
    () => true,
    // Any other failure has been told, and holds nobody up.
    (failure: { message?: string }) => failure.message !== 'MAX_INSURED_MEMBER',
  );

interface PolicyLookupOptions {
  isOn: boolean;
  onTaken: () => void;
  /** The form may hold a policy of somebody else now. */
  onFree: () => void;
}

/** Looks up whether a typed policy number belongs to a policy that the user has already. */
export function usePolicyLookup({ isOn, onTaken, onFree }: PolicyLookupOptions) {
  const due = useRef<{ number: string; timer: ReturnType<typeof setTimeout> }>(undefined);
  /** The look-up of the number that stands in the form now. */
  const current = useRef<Promise<boolean>>(undefined);

  const begin = async () => {
    if (!due.current) return;
    const { number, timer } = due.current;
    clearTimeout(timer);
    due.current = undefined;
    // Another kind or insurer begins the form anew, without the number.
    if (store.getState().addPolicyState.policyDetails.policyNumber !== number) return;
    const lookup = look(number);
    current.current = lookup;
    const isFree = await lookup;
    if (current.current !== lookup) return;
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

  // A form that was left in the middle may hold a number that nobody has looked up.
  const lookAgain = useEffectEvent(() => {
    const { policyNumber, policyId } = store.getState().addPolicyState.policyDetails;
    if (isOn && policyNumber && !policyId) change(policyNumber);
  });
  useEffect(() => {
    lookAgain();
    return () => {
      clearTimeout(due.current?.timer);
      // Nobody is there to be told of an answer.
      current.current = undefined;
    };
  }, []);

  return { change, settle };
}
