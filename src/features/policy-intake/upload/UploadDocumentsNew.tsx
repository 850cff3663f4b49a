import { permissions } from '@/platform/permissions';
import { pickers } from '@/platform/pickers';
import { platformName } from '@/platform/platformName';
import { type DocumentSource, UploadSheet, type UploadSheetProps } from './UploadSheet';

async function takePhotograph() {
  // iOS asks by itself when the camera opens.
  if (platformName() === 'android') {
    const answer = await permissions.request('camera', {
      title: 'App Camera Permission',
      message: 'App needs access to your camera',
      buttonNegative: 'Cancel',
      buttonPositive: 'OK',
    });
    if (answer !== 'granted') return null;
  }
  return pickers.camera();
}

const photographs: DocumentSource = {
  title: 'Add your policy',
  explanation: [
    "Use your phone's camera to take a clear picture of your policy document. Ensure all details are clearly visible.",
  ],
  pickLabel: 'Open Camera',
  isScanned: true,
  pick: takePhotograph,
};

/** The upload sheet for photographs. */
export const UploadDocumentsNew = (props: UploadSheetProps) => <UploadSheet {...props} source={photographs} />;
