import type { SmsCode } from './smsCode';

/** iOS offers the code above the keyboard by itself. The Android package can't be loaded there. */
export const smsCode: SmsCode = { listen: () => () => undefined };
