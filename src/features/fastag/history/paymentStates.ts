import { statusFailed, statusPending, statusSuccess, statusWaiting } from '@/assets/common/pictures';

interface State {
  /** In the history. */
  label: string;
  /** On the receipt. */
  title: string;
  icon: string;
  color: string;
}

const states: Record<string, State> = {
  Success: { label: 'success', title: 'Completed', icon: statusSuccess, color: '#0A7D4E' },
  Pending: { label: 'pending', title: 'Pending', icon: statusPending, color: '#4D5970' },
  // The money is taken, so this is no failure: nobody should pay again.
  WaitingWithBiller: {
    label: 'waiting with biller',
    title: 'Waiting with biller',
    icon: statusWaiting,
    color: '#8A5A00',
  },
};
const failed: State = { label: 'failed', title: 'Failed', icon: statusFailed, color: '#B60C28' };

/** How a payment of a recharge went, in words. */
export const stateOf = (paymentStatus: string | undefined) => states[paymentStatus ?? ''] ?? failed;
