import type { useNavigation } from '@react-navigation/native';
import type { MemberId } from '@/common/members';
import type { Id } from '@/common/records/values';
import { PlainSheet } from '@/ui/plain';

/** What both upload sheets take, this one and the camera's. */
export type UploadSheetProps = {
  uploadDocumentModal: boolean;
  setUploadDocumentModal: (isOpen: boolean) => void;
  /** A confirmed upload leads on from here. */
  navigation: ReturnType<typeof useNavigation>;
  familyMemberId?: MemberId;
  /** The policy that the documents belong to, when it is there already. */
  policyDocsPolicyId?: Id;
  /** A confirmed upload ends the sign-up. */
  onboarding?: boolean;
  vehicleId?: Id | null;
};

export const UploadDocuments = ({ uploadDocumentModal, setUploadDocumentModal }: UploadSheetProps) =>
  uploadDocumentModal && <PlainSheet title="Upload policy document" onClose={() => setUploadDocumentModal(false)} />;
