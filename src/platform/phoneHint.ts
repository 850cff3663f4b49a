import { requestHint } from 'react-native-otp-verify';

export interface PhoneHint {
  /** Lets the user pick one of the phone's own numbers; fails when there is none to pick. Left unpicked, it never ends. */
  request(): Promise<string>;
}

export const phoneHint: PhoneHint = { request: requestHint };
