import { engagement } from './services';

export const push = {
  /** Whether the engagement service may send push messages to this phone. */
  setOptIn: (isOn: boolean) => engagement.user.setPushOptIn(isOn),
};
