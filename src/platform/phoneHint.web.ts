import { phone } from './browserPhone';
import type { PhoneHint } from './phoneHint';

export const phoneHint: PhoneHint = {
  async request() {
    const { phoneHint: number } = phone;
    if (number === undefined) return new Promise(() => undefined);
    if (number === null) throw new Error('No phone number to offer');
    return number;
  },
};
