import type { Outcome } from '@/api';
import { appNotification } from '@/api/appNotification';

/** Says that the server has refused something, and adds the server's message. */
export function showRefusal(reply: Outcome<unknown> | undefined) {
  const message = reply?.response?.data?.message;
  if (message) appNotification('error', 'Failure', message);
  else showTryAgain();
}

/**
 * Whether a change was made. After a failure the server may have made it all the same. So `look` loads the present
 * data, and gives something if that contains the change. Otherwise `show` shows the failure.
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

/** For a `look` after a deletion. A list that is missing doesn't say what is gone. */
export const isGone = <Entry>(list: Entry[] | null | undefined, isIt: (entry: Entry) => boolean) =>
  !!list && !list.some(isIt);

/** Shows why a call failed, with the most useful message in the reply. Server errors have no message for the user. */
export const showFailure = (reply: Outcome<unknown> | undefined) => {
  if (!reply) return showTryAgain();
  const { response, message } = reply;
  const reason = (response?.status ?? 0) < 500 && (response?.data?.message || response?.statusText || message);
  appNotification('error', reason || 'Something went wrong');
};

/** For a failure without a message. */
export const showTryAgain = () => appNotification('error', 'Something went wrong', 'Please try again');
