import { googleSignIn } from './googleSignIn';
import { type GoogleAccount, SignInFailure } from './signInFailure';

type Notify = (type: 'error', title: string, text: string) => void;

let notify: Notify = () => undefined;

/** Messages to the user are drawn above this room: `app` hands them over at start. */
export const connectGmailSignIn = (show: Notify) => {
  notify = show;
};

function notice(failure: unknown): [title: string, text: string] | undefined {
  const { reason, message } = failure instanceof SignInFailure ? failure : new SignInFailure('other');
  if (reason === 'cancelled') return undefined;
  if (reason === 'in progress') return ['Signin in Progress', 'Please wait for some moments'];
  if (reason === 'other' && message.includes('INVALID_ACCOUNT')) {
    return ['Signin Error', 'The specified account does not exist.'];
  }
  return ['Signin Error', 'Something went wrong'];
}

/**
 * Connects the user's mails: gives the chosen account with the code for the back-end. A failure has been shown to the
 * user when it reaches the caller; a cancelled choice is one too, without a message.
 */
export async function gmailSignIn(accountName?: string): Promise<GoogleAccount> {
  try {
    return await googleSignIn(accountName);
  } catch (failure) {
    const texts = notice(failure);
    if (texts) notify('error', ...texts);
    throw failure;
  }
}
