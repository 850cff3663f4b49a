import type { ComponentType } from 'react';

interface FamilyMemberSheetProps {
  modalVisible: boolean;
  toggleModal: () => void;
  /** No step for the new member's policies. */
  isPaymentMember?: boolean;
}

let Connected: ComponentType<FamilyMemberSheetProps> | undefined;

/** The sheet that adds a family member belongs to a feature, so `app` connects it at the start. */
export const connectFamilyMemberSheet = (Sheet: ComponentType<FamilyMemberSheetProps>) => {
  Connected = Sheet;
};

interface OpenSheetProps extends Pick<FamilyMemberSheetProps, 'isPaymentMember'> {
  onClose: () => void;
}

export const FamilyMemberSheet = ({ onClose, isPaymentMember }: OpenSheetProps) =>
  Connected && <Connected modalVisible toggleModal={onClose} isPaymentMember={isPaymentMember} />;
