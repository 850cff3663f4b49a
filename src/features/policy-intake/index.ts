import { lateSheet, lateTab } from '@/ui/lateParts';
import type { UploadSheetProps } from './upload/UploadSheet';

export type { UploadSheetProps };

export const AddPolicyManual = lateTab(async () => (await import('./AddPolicyManual')).AddPolicyManual);

const closing = ({ uploadDocumentModal, setUploadDocumentModal }: UploadSheetProps) =>
  uploadDocumentModal && (() => setUploadDocumentModal(false));

export const UploadDocuments = lateSheet(
  async () => (await import('./upload/UploadDocuments')).UploadDocuments,
  closing,
);

export const UploadDocumentsNew = lateSheet(
  async () => (await import('./upload/UploadDocumentsNew')).UploadDocumentsNew,
  closing,
);

export const VerifyEmailModal = lateSheet(
  async () => (await import('./VerifyEmailModal')).VerifyEmailModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);
