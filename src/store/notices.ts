import type { Outcome } from '@/api';
import { appNotification } from '@/api/appNotification';

/** Says that the server has refused something, over its own words. */
export function showRefusal(reply: Outcome<unknown> | undefined) {
  const message = reply?.response?.data?.message;
  if (message) appNotification('error', 'Failure', message);
  else showTryAgain();
}

/**
 * Whether a change was made. Its answer may have been lost, so after a failure `look` decides: it loads what is there by
 * now, and gives something if the change is among it. Otherwise `show` says why there is none.
 */
export async function isMade(
  reply: Outcome<unknown> | undefined,
  look: () => Promise<unknown>,
  show: (reply: Outcome<unknown> | undefined) => void = showFailure,
) {
  const isThere = look().then(Boolean, () => false);
  if (reply?.status === 200 || (await isThere)) return true;
  show(reply);
  return false;
}

/** Says why a call failed, in the best words that came with it. A server that fails has none for the user. */
export const showFailure = (reply: Outcome<unknown> | undefined) => {
  if (!reply) return showTryAgain();
  const { response, message } = reply;
  const reason = (response?.status ?? 0) < 500 && (response?.data?.message || response?.statusText || message);
  appNotification('error', reason || 'Something went wrong');
};

/** For a failure that comes without words of its own. */
export const showTryAgain = () => appNotification('error', 'Something went wrong', 'Please try again');
