import type { useNavigation } from '@react-navigation/native';
import type { FamilyMember } from '@/api/types/familyMembers';
import { PlainSheet } from '@/ui/plain';

export type DashBoardModalProps = {
  modalVisible: boolean;
  /** Closes the sheet. After a member has been saved it may be called twice: set "closed", never flip. */
  toggleModal: () => void;
  /** Where the steps after the member lead on from. */
  navigation?: ReturnType<typeof useNavigation>;
  /** The sheet doesn't ask whether the new member is insured, and hands the saved member to `grantAccessKey`. */
  isAccessKeyScreen?: boolean;
  grantAccessKey?: (member: FamilyMember) => void;
};

/** The sheet that adds a family member. */
export const DashBoardModal = ({ modalVisible, toggleModal }: DashBoardModalProps) =>
  modalVisible && <PlainSheet title="Add family member" onClose={toggleModal} />;
