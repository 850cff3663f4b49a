import { pickers } from '@/platform/pickers';
import { type DocumentSource, UploadSheet, type UploadSheetProps } from './UploadSheet';

const chosenFiles: DocumentSource = {
  title: 'Upload policy document',
  explanation: [
    'Please upload the',
    'complete policy document',
    'with all',
    'key details, such as policy number, start date, cover amount, etc.',
    'This ensures accurate creation of your insurance portfolio.',
  ],
  pickLabel: 'Choose file',
  pickHint: '(upload pdf, jpg or png)',
  isScanned: false,
  pick: () => pickers.document(['application/pdf', 'image/*']),
};

/** The upload sheet for files. Keep it mounted while it is open: its list ends with it. */
export const UploadDocuments = (props: UploadSheetProps) => <UploadSheet {...props} source={chosenFiles} />;
