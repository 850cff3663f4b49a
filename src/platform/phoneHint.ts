import { requestHint } from 'react-native-otp-verify';

export interface PhoneHint {
  /** Lets the user pick one of the phone's own numbers; fails when there is none to pick or none was picked. */
  request(): Promise<string>;
}

export const phoneHint: PhoneHint = { request: requestHint };
