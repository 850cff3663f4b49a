import { appNotification } from '@/api/appNotification';
import { clipboard } from '@/platform/clipboard';

/** The page of the traffic police asks for the number of the fine. */
export async function copyNumber(challanNumber = '') {
  if (await clipboard.copy(challanNumber)) appNotification('success', 'Challan number copied for further action');
}
