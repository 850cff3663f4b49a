import { lateSheet, lateTab } from '@/ui/lateParts';
import type { UploadSheetProps } from './UploadDocuments';

export type { UploadSheetProps };

export const AddPolicyManual = lateTab(async () => (await import('./AddPolicyManual')).AddPolicyManual);

const closing = ({ uploadDocumentModal, setUploadDocumentModal }: UploadSheetProps) =>
  uploadDocumentModal && (() => setUploadDocumentModal(false));

export const UploadDocuments = lateSheet(async () => (await import('./UploadDocuments')).UploadDocuments, closing);

export const UploadDocumentsNew = lateSheet(
  async () => (await import('./UploadDocumentsNew')).UploadDocumentsNew,
  closing,
);

export const VerifyEmailModal = lateSheet(
  async () => (await import('./VerifyEmailModal')).VerifyEmailModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);
