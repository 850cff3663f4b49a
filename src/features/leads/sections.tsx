import type { useNavigation } from '@react-navigation/native';
import { PlainSection } from '@/ui/plain';

export const BuyInsHotLeads = () => <PlainSection title="Buy insurance" />;

export type SlotBookCardHlProps = {
  navigation: ReturnType<typeof useNavigation>;
  /** On the home a call is moved in a sheet, whose state these are; elsewhere on a screen. */
  fromHome?: boolean;
  setModalVisible?: (isVisible: boolean) => void;
  isModalVisible?: boolean;
};

/** The calls with an adviser that are booked or were missed. */
export const SlotBookCardHl = (_: SlotBookCardHlProps) => null;
