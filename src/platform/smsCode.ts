import { addListener, getOtp } from 'react-native-otp-verify';
import { codeIn } from './codeIn';

export interface SmsCode {
  /**
   * Waits for a text message to this app and gives the code of six digits in it, until the function that it gives is
   * called. The phone's reader gives up after some minutes; it is then started anew.
   */
  listen(onCode: (code: string) => void): () => void;
}

const TIMED_OUT = 'Timeout Error.';

export const smsCode: SmsCode = {
  listen(onCode) {
    const start = () => getOtp().catch(() => undefined);
    const subscription = addListener((message) => {
      if (message === TIMED_OUT) start();
      const code = codeIn(message);
      if (code) onCode(code);
    });
    start();
    return () => subscription.remove();
  },
};
