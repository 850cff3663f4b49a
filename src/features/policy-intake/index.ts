export { AddPolicyManual } from './AddPolicyManual';
export { UploadDocuments, type UploadSheetProps } from './UploadDocuments';
export { UploadDocumentsNew } from './UploadDocumentsNew';
