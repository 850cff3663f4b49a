import { useState } from 'react';
import type { ApiResponse } from '@/api';
import { SignInFailure } from '@/platform/signInFailure';
import { useBusy } from '../useBusy';
import { connectGmail, type GmailConnected, type GmailConnection, logGmail } from './connectGmail';

interface GmailConnectOptions extends Omit<GmailConnection, 'accountName'> {
  onConnected: () => void;
  /** Whether the reply says that the mails can be read. Without it every success does. */
  isSaved?: (reply: ApiResponse<string>) => boolean;
  /** For a success that `isSaved` turns down. */
  onRefused?: () => void;
  /** After a failure, whose message has been shown; not after a cancelled choice. */
  onFailed?: () => void;
}

const outcomeOf = (failure: unknown) =>
  failure instanceof SignInFailure && failure.reason === 'cancelled' ? 'cancelled' : 'failed';

/** `connectGmail` for a button: one attempt at a time. The callbacks come only while the screen has the focus. */
export function useGmailConnect({ onConnected, isSaved, onRefused, onFailed, ...connection }: GmailConnectOptions) {
  const [attempt, setAttempt] = useState(0);
  const [isConnecting, run] = useBusy(attempt);

  /** Forgets an attempt that the user has turned away from. */
  const release = () => setAttempt((count) => count + 1);

  const end = (outcome: GmailConnected | ReturnType<typeof outcomeOf>) => {
    if (outcome === 'cancelled') return;
    if (outcome === 'failed') onFailed?.();
    else if (isSaved?.(outcome.reply) ?? true) onConnected();
    else onRefused?.();
  };

  const connect = async () => {
    // Every press counts, also one that starts nothing.
    if (isConnecting) logGmail(connection.eventPrefix, 'Gmail_sync_initiated');
    else await run(() => connectGmail(connection).catch(outcomeOf), { lead: end });
  };

  return { isConnecting, connect, release };
}
