import type { Tokens } from '@/api/types/signIn';
import { store } from './store';

/** The tokens of the signed-in user. `app` gives this function to `api`. */
export function signedInTokens(): Tokens {
  const { authToken, userDetails } = store.getState().authState;
  return { authToken, userToken: userDetails?.userToken };
}
