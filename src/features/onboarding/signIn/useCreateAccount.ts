import type { NewUser } from '@/api/types/signIn';
import { showTryAgain, store, useAppDispatch } from '@/store';
import { createUserValue } from '@/store/actions';

/** Creates the user's account and returns its record, or nothing after a failure, whose message has been shown. */
export function useCreateAccount() {
  const dispatch = useAppDispatch();
  return async (user: Omit<NewUser, 'mobileNumber'>) => {
    const { mobileNumber } = store.getState().authState;
    const reply = await dispatch(createUserValue({ mobileNumber, ...user }));
    if (reply?.status === 200) return reply.data.data ?? {};
    // The store shows why a call has failed. A call without an outcome shows nothing.
    if (!reply) showTryAgain();
    return undefined;
  };
}
