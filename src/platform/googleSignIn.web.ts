import { phone } from './browserPhone';
import { type GoogleAccount, SignInFailure } from './signInFailure';

export async function googleSignIn(accountName?: string): Promise<GoogleAccount> {
  const account = phone.googleAccount;
  if ('failure' in account) throw new SignInFailure(account.failure, account.message);
  return { serverAuthCode: account.serverAuthCode, user: { email: accountName || account.email } };
}
