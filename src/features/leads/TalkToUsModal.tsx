import type { useNavigation } from '@react-navigation/native';
import { PlainSheet } from '@/ui/plain';

export type TalkToUsModalProps = {
  modalVisible: boolean;
  /** Closes the sheet. */
  toggleModal: () => void;
  navigation: ReturnType<typeof useNavigation>;
};

/** The sheet in which the user asks for help; it starts with the option that `touCatSelected` names. */
export const TalkToUsModal = ({ modalVisible, toggleModal }: TalkToUsModalProps) =>
  modalVisible && <PlainSheet title="We're here to help - What's on your mind?" onClose={toggleModal} />;
