import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { settings } from '@/common/settings';
import { type GoogleAccount, SignInFailure, type SignInReason } from './signInFailure';

const reasons: Record<string, SignInReason> = {
  [statusCodes.SIGN_IN_CANCELLED]: 'cancelled',
  [statusCodes.IN_PROGRESS]: 'in progress',
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'no play services',
};

function asFailure(error: unknown) {
  const { code = '', message = '' } = (error ?? {}) as { code?: string; message?: string };
  return new SignInFailure(reasons[code] ?? 'other', message);
}

/**
 * Lets the user choose a Google account and grant the back-end read access to its mails. Offers the choice even if the
 * user is signed in to an account already. Fails with a `SignInFailure`.
 */
export async function googleSignIn(accountName?: string): Promise<GoogleAccount> {
  GoogleSignin.configure({
    scopes: ['https://www.googleapis.com/auth/gmail.readonly', 'https://www.googleapis.com/auth/userinfo.email'],
    webClientId: settings.googleWebClientId,
    iosClientId: settings.googleIosClientId || undefined,
    offlineAccess: true,
    forceCodeForRefreshToken: true,
    hostedDomain: '',
    accountName,
  });
  try {
    if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
    await GoogleSignin.hasPlayServices();
    const answer = await GoogleSignin.signIn(accountName ? { loginHint: accountName } : undefined);
    if (answer.type === 'success') return answer.data;
  } catch (error) {
    throw asFailure(error);
  }
  throw new SignInFailure('cancelled');
}
