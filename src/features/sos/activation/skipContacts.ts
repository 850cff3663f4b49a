import { sosSkipButton } from '@/api';
import { showFailure } from '@/store';

/**
 * Lets the user try the service without contacts. Shows a failure, and gives whether the server has saved the choice.
 */
export async function skipContacts() {
  const reply = await sosSkipButton(true);
  const isSkipped = reply.status === 200;
  if (!isSkipped) showFailure(reply);
  return isSkipped;
}
