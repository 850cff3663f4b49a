import { statusFailed, statusPending, statusSuccess, statusWaiting } from '@/assets/common/pictures';

const endings: Partial<Record<string, [text: string, icon: string]>> = {
  Failed: ['Failed', statusFailed],
  Pending: ['Pending', statusPending],
  Refunded: ['Refunded', statusSuccess],
  WaitingWithBiller: ['Waiting with biller', statusWaiting],
};

/** How a payment ended, as a word and its sign. Each place has its own word for a success. */
export const endingOf = (paymentStatus: string | undefined, success: string): [text: string, icon: string] =>
  paymentStatus === 'Success' ? [success, statusSuccess] : (endings[paymentStatus ?? ''] ?? ['', statusFailed]);
