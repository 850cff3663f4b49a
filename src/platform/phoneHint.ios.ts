import type { PhoneHint } from './phoneHint';

/** iOS tells no app the phone's number. The Android package can't even be loaded here. */
export const phoneHint: PhoneHint = {
  request: async () => {
    throw new Error('iOS offers no phone number');
  },
};
