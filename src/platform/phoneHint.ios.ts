import type { PhoneHint } from './phoneHint';

/** iOS gives no app the phone's number, and the Android package can't be loaded there. */
export const phoneHint: PhoneHint = {
  request: async () => {
    throw new Error('iOS offers no phone number');
  },
};
