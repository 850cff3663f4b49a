import type { ComponentType } from 'react';
import { Animated } from 'react-native';

interface FamilyMemberSheetProps {
  modalVisible: boolean;
  toggleModal: () => void;
  translateY: Animated.Value;
}

let Connected: ComponentType<FamilyMemberSheetProps> | undefined;

/** The sheet that adds a family member belongs to a feature: `app` hands it over at start. */
export const connectFamilyMemberSheet = (Sheet: ComponentType<FamilyMemberSheetProps>) => {
  Connected = Sheet;
};

const inPlace = new Animated.Value(1);

export const FamilyMemberSheet = ({ onClose }: { onClose: () => void }) =>
  Connected && <Connected modalVisible toggleModal={onClose} translateY={inPlace} />;
