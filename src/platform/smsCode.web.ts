import { phone, smsArrival } from './browserPhone';
import { codeIn } from './codeIn';
import type { SmsCode } from './smsCode';

export const smsCode: SmsCode = {
  listen(onCode) {
    const read = () => {
      const code = codeIn(phone.smsCode ?? '');
      if (!code) return;
      phone.smsCode = null;
      onCode(code);
    };
    const stop = smsArrival.on(read);
    // An earlier message is read too, but only once the caller is ready.
    const start = setTimeout(read);
    return () => {
      clearTimeout(start);
      stop();
    };
  },
};
