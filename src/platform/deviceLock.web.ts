import { phone } from './browserPhone';
import type { DeviceLock } from './deviceLock';

let close = () => {};

export const deviceLock: DeviceLock = {
  isEnrolled: async () => phone.lock.enrolled,
  authenticate: async () => {
    if (phone.lock.answer !== 'open') return phone.lock.answer === 'success';
    return new Promise((resolve) => {
      close = () => resolve(false);
    });
  },
  cancel: async () => close(),
};
