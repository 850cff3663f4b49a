import { requestHint } from 'react-native-otp-verify';

export interface PhoneHint {
  /**
   * Lets the user pick one of the phone's own numbers. Fails when there is none, and never ends if the user picks none.
   */
  request(): Promise<string>;
}

export const phoneHint: PhoneHint = { request: requestHint };
