import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import type { ApiResponse } from '@/api';
import { SignInFailure } from '@/platform/signInFailure';
import { connectGmail, type GmailConnection, tellGmail } from './connectGmail';

interface GmailConnectOptions extends Omit<GmailConnection, 'accountName'> {
  onConnected: () => void;
  /** Whether the reply says that the mails can be read. Without it every success does. */
  isSaved?: (reply: ApiResponse<string>) => boolean;
  /** For a success that `isSaved` turns down. */
  onRefused?: () => void;
  /** For a failure, which the user has been told of; not for a choice that was cancelled. */
  onFailed?: () => void;
}

/** `connectGmail` for a button: one attempt at a time. The callbacks come only while the screen has the focus. */
export function useGmailConnect({ onConnected, isSaved, onRefused, onFailed, ...connection }: GmailConnectOptions) {
  const navigation = useContext(NavigationContext);
  const [isConnecting, setIsConnecting] = useState(false);
  const attempt = useRef<symbol>(undefined);

  /** Forgets an attempt that the user has turned away from. */
  const release = () => {
    attempt.current = undefined;
    setIsConnecting(false);
  };

  const connect = async () => {
    // Every press counts, also one that starts nothing.
    if (attempt.current) return tellGmail(connection.eventPrefix, 'Gmail_sync_initiated');
    const own = Symbol('attempt');
    attempt.current = own;
    setIsConnecting(true);
    let isCancelled = false;
    const connected = await connectGmail(connection).catch((failure: unknown) => {
      isCancelled = failure instanceof SignInFailure && failure.reason === 'cancelled';
    });
    if (attempt.current !== own) return;
    release();
    if (navigation?.isFocused() === false) return;
    if (!connected) {
      if (!isCancelled) onFailed?.();
      return;
    }
    if (isSaved?.(connected.reply) ?? true) onConnected();
    else onRefused?.();
  };

  return { isConnecting, connect, release };
}
