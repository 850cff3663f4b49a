import { type ApiResponse, callSaveGmailAuthApi } from '@/api';
import type { Id } from '@/api/types/common';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { sameSession } from '@/common/session';
import { callTrackEvent } from '@/platform/analytics';
import { gmailSignIn } from '@/platform/gmailSignIn';
import { action, store } from '@/store';

export interface GmailConnection {
  /** The account to offer; the user may take another. */
  accountName?: string;
  /** The vehicle whose policy is looked for. */
  motorVehicleId?: Id;
  /** Stands before "Gmail_sync_initiated" and "Gmail_access_status". Without it neither is sent. */
  eventPrefix?: '' | 'Onboarding_';
}

export interface GmailConnected {
  /** The account that the user took. */
  email: string;
  reply: ApiResponse<string>;
}

export function logGmail(prefix: GmailConnection['eventPrefix'], event: string, attributes?: Record<string, string>) {
  if (prefix !== undefined) callTrackEvent(`${prefix}${event}`, attributes);
}

/**
 * Lets the back-end read the user's mails. The steps go on after the screen that began them has closed. Rejects after a
 * failure, whose message has been shown by then, and after a cancelled choice, which shows none.
 */
export async function connectGmail({
  accountName,
  motorVehicleId,
  eventPrefix,
}: GmailConnection): Promise<GmailConnected> {
  const isSameSession = sameSession();
  logGmail(eventPrefix, 'Gmail_sync_initiated');
  try {
    const { serverAuthCode, user } = await gmailSignIn(accountName);
    // This user's mails would go to another user, who has signed in since.
    if (!isSameSession()) throw new Error('The session has ended');
    logGmail(eventPrefix, 'Gmail_access_status', { Gmail_id: user.email, Status: 'Allow' });
    const reply = await callSaveGmailAuthApi({
      emailId: user.email,
      oAuthService: 'GOOGLE',
      authorizationCode: serverAuthCode,
      tokenDetails: null,
      motorVehicleId,
    });
    // An import begins: the app asks for what is new more often.
    store.dispatch(action.homeAction.stateChange({ refreshFrequency: DEFAULT_REFRESH_TIME }));
    return { email: user.email, reply };
  } catch (failure) {
    if (isSameSession()) logGmail(eventPrefix, 'Gmail_access_status', { Status: 'Deny' });
    throw failure;
  }
}
