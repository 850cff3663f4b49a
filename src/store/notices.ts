import type { Outcome } from '@/api';
import { appNotification } from '@/api/appNotification';
import { sessionOver } from '@/api/send';

/** Says why a call failed, in the best words that came with it. A server that fails has none for the user. */
export const showFailure = (reply: Outcome<unknown>) => {
  if (reply === sessionOver) return;
  const { response, message } = reply;
  const reason = (response?.status ?? 0) < 500 && (response?.data?.message || response?.statusText || message);
  appNotification('error', reason || 'Something went wrong');
};

/** For a failure that comes without words of its own. */
export const showTryAgain = () => appNotification('error', 'Something went wrong', 'Please try again');
