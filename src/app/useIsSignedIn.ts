import { useAppSelector } from '@/store';

/** Whether there is a user who has finished the sign-up. The app lock guards nobody else. */
export const useIsSignedIn = () =>
  useAppSelector(({ authState }) => Boolean(authState.authToken && authState.userDetails?.userToken));
