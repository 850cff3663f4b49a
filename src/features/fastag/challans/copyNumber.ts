import { appNotification } from '@/api/appNotification';
import { clipboard } from '@/platform/clipboard';

/** The page on which a fine is paid asks for its number. */
export async function copyNumber(challanNumber = '') {
  if (await clipboard.copy(challanNumber)) appNotification('success', 'Challan number copied for further action');
}
