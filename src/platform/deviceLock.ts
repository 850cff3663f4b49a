import * as LocalAuthentication from 'expo-local-authentication';
import { platformName } from './platformName';

/** The phone's own lock: a finger, a face, or its PIN, pattern or password. */
export interface DeviceLock {
  isEnrolled(): Promise<boolean>;
  /** Whether the user passed. A cancelled prompt counts as failed. */
  authenticate(): Promise<boolean>;
  /** Closes an open prompt where the phone lets an app do so. */
  cancel(): Promise<void>;
}

export const deviceLock: DeviceLock = {
  isEnrolled: async () =>
    (await LocalAuthentication.getEnrolledLevelAsync()) !== LocalAuthentication.SecurityLevel.NONE,
  authenticate: async () => {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: 'Authenticate',
      cancelLabel: 'Cancel',
      fallbackLabel: 'Use Passcode',
    });
    return result.success;
  },
  cancel: async () => {
    if (platformName() === 'android') await LocalAuthentication.cancelAuthenticate();
  },
};
