import type { NewUser } from '@/api/types/signIn';
import { showTryAgain, store, useAppDispatch } from '@/store';
import { createUserValue } from '@/store/actions';

/** Creates the user's account, and gives its record. Without one the user has been told. */
export function useCreateAccount() {
  const dispatch = useAppDispatch();
  return async (user: Omit<NewUser, 'mobileNumber'>) => {
    const { mobileNumber } = store.getState().authState;
    const reply = await dispatch(createUserValue({ mobileNumber, ...user }));
    if (reply?.status === 200) return reply.data.data ?? {};
    // The store tells why a call failed. Without an outcome there is nothing to tell.
    if (!reply) showTryAgain();
    return undefined;
  };
}
