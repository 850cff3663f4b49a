import { PlainSheet } from '@/ui/plain';
import type { UploadSheetProps } from './UploadDocuments';

/** The upload sheet that takes photographs in place of files. */
export const UploadDocumentsNew = ({ uploadDocumentModal, setUploadDocumentModal }: UploadSheetProps) =>
  uploadDocumentModal && <PlainSheet title="Add your policy" onClose={() => setUploadDocumentModal(false)} />;
