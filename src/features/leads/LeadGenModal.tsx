import type { useNavigation } from '@react-navigation/native';
import { PlainSheet } from '@/ui/plain';

export type LeadGenModalProps = {
  isModalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  navigation: ReturnType<typeof useNavigation>;
  selectedInsurances?: string[];
  reScheduleCall?: boolean;
};

/** The sheet that books a call with an adviser. */
export const LeadGenModal = ({ isModalVisible, setModalVisible }: LeadGenModalProps) =>
  isModalVisible && <PlainSheet title="Book a slot" onClose={() => setModalVisible(false)} />;
