import type { Tokens } from '@/api/types/signIn';
import { store } from './store';

/** Who is signed in, for the calls that are handed it. */
export function signedInTokens(): Tokens {
  const { authToken, userDetails } = store.getState().authState;
  return { authToken, userToken: userDetails?.userToken };
}
