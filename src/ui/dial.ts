import { appNotification } from '@/api/appNotification';
import { links } from '@/platform/links';

/** Opens the dialler. Where there is none, the number can be dialled on another phone. */
export const dial = (number: string) =>
  links.dial(number).catch(() => appNotification('error', 'Unable to make the call', number));
