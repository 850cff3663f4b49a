import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { appNotification } from '@/api/appNotification';
import { now } from '@/common/clock';
import { files } from '@/platform/files';
import { askForStorage, NoStorage, storageReason } from '@/platform/storageAccess';
import { viewPicture } from '@/platform/viewPicture';
import { showTryAgain } from '@/store';

const JPEG = 'image/jpeg';

/**
 * `share` keeps a picture of the view among the phone's downloads, then opens the share sheet. It never rejects, and
 * shows a message when the permission is missing. `view` goes to a view with a background and `collapsable={false}`.
 */
export function useSharedPicture() {
  const view = useRef<ViewInstance>(null);
  const share = async () => {
    try {
      await askForStorage(['storageWrite'], storageReason);
      const name = `Screenshot_${now()}.jpg`;
      const path = await viewPicture.take(view, name);
      await files.publish(path, name, JPEG);
      await files.share(path, JPEG, 'Share Screenshot');
    } catch (error) {
      if (error instanceof NoStorage) appNotification('error', 'Storage Permission not Granted');
      else showTryAgain();
    }
  };
  return { view, share };
}
