import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { callSaveGmailAuthApi } from '@/api';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { gmailSignIn } from '@/platform/gmailSignIn';
import { action, useAppDispatch } from '@/store';

/** The server's own words for a mailbox that it may read. */
const SAVED = 'OAuth credentials saved successfully!!';

/** Lets the back-end read the user's mails. What fails on the way there is told by the calls themselves. */
export function useGmailConnect({ onConnected, onRefused }: { onConnected: () => void; onRefused: () => void }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [isConnecting, setIsConnecting] = useState(false);
  const attempt = useRef<symbol>(undefined);

  const release = () => {
    attempt.current = undefined;
    setIsConnecting(false);
  };

  const connect = async () => {
    if (attempt.current) return;
    const own = Symbol('attempt');
    attempt.current = own;
    setIsConnecting(true);
    try {
      const { serverAuthCode, user } = await gmailSignIn();
      const reply = await callSaveGmailAuthApi({
        emailId: user.email,
        oAuthService: 'GOOGLE',
        authorizationCode: serverAuthCode,
        tokenDetails: null,
      });
      dispatch(action.homeAction.stateChange({ refreshFrequency: DEFAULT_REFRESH_TIME }));
      if (!navigation.isFocused()) return;
      if (reply.status === 200 && reply.data.data === SAVED) onConnected();
      else onRefused();
    } catch {
      // The user has been told.
    } finally {
      if (attempt.current === own) release();
    }
  };

  return { isConnecting, connect, release };
}
