import { PlainSheet } from '@/ui/plain';

export interface VerifyEmailModalProps {
  modalVisible: boolean;
  /** Closes the sheet, and may come twice: set "closed", never flip. */
  toggleModal: () => void;
}

/** Registers an address whose forwarded policies are taken in. */
export const VerifyEmailModal = ({ modalVisible, toggleModal }: VerifyEmailModalProps) =>
  modalVisible && <PlainSheet title="Verify email" onClose={toggleModal} />;
