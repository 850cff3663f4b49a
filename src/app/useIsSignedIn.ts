import { useAppSelector } from '@/store';

/** Whether there is a user who has finished the sign-up. Only then does the app lock apply. */
export const useIsSignedIn = () =>
  useAppSelector(({ authState }) => Boolean(authState.authToken && authState.userDetails?.userToken));
