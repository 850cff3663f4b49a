import { appNotification } from './appNotification';
import type { Tokens } from './types/signIn';

interface Connection {
  /** The tokens as they are now; each request reads them anew. */
  session: () => Tokens;
  /** With `navigate` the intro slides open as well. */
  logout: (navigate?: boolean) => void;
}

let connection: Connection = { session: () => ({}), logout: () => {} };

/** Called once when the app starts: the calls need the session, which this folder can't import from the store. */
export const connectApi = (to: Connection) => {
  connection = to;
};

export const session = () => connection.session();
export const logout = (navigate?: boolean) => connection.logout(navigate);

/** For a sign-in that has run out: no further request can succeed with it. */
export function askToSignIn() {
  logout(true);
  appNotification('error', 'Please sign in again');
}

export const bearer = (token: string | null | undefined) => `Bearer ${token ?? ''}`;
