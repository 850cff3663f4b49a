import { googleSignIn } from './googleSignIn';
import { type GoogleAccount, SignInFailure } from './signInFailure';

type Notify = (type: 'error', title: string, text: string) => void;

let notify: Notify = () => undefined;

/** `app` hands over at the start how a message is shown, as this folder can't import that. */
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
 * Lets the user choose a mail account, and gives it with the code for the back-end. Rejects after a failure, whose
 * message has been shown by then, and after a cancelled choice, which shows none.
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
