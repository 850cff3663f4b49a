import { appNotification } from './appNotification';
import type { Tokens } from './types/signIn';

interface Connection {
  /** The tokens as they are now; each request reads them anew. */
  session: () => Tokens;
  /** With `navigate` the intro slides open as well. */
  logout: (navigate?: boolean) => void;
}

let connection: Connection = { session: () => ({}), logout: () => {} };

/** Called once when the app starts: the calls need the session, and the room that keeps it lies above this one. */
export const connectApi = (to: Connection) => {
  connection = to;
};

export const session = () => connection.session();
export const logout = (navigate?: boolean) => connection.logout(navigate);

/** The sign-in has run out: nothing that is asked with it can succeed any more. */
export function askToSignIn() {
  logout(true);
  appNotification('error', 'Please sign in again');
}

export const bearer = (token: string | null | undefined) => `Bearer ${token ?? ''}`;
