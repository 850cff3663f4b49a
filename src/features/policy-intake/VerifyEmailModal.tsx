import { useEffect, useState } from 'react';
import { BottomSheet } from '@/ui/BottomSheet';
import { SheetTitle } from '@/ui/SheetTitle';
import { CodeStep } from './forwarding/CodeStep';
import { EmailStep } from './forwarding/EmailStep';
import { VerifiedDialog } from './forwarding/VerifiedDialog';

export interface VerifyEmailModalProps {
  modalVisible: boolean;
  /** Closes the sheet, and may come twice: set "closed", never flip. */
  toggleModal: () => void;
}

/** So that the dialog comes after the sheet has gone. */
const PAUSE = 1000;

/**
 * Registers an address whose forwarded policies are taken in. Keep it mounted while it is closed: a moment after the
 * sheet its dialog opens, with the address.
 */
export function VerifyEmailModal({ modalVisible, toggleModal }: VerifyEmailModalProps) {
  const [verified, setVerified] = useState<string>();
  const [isTold, setIsTold] = useState(false);

  useEffect(() => {
    if (!verified) return;
    const timer = setTimeout(() => setIsTold(true), PAUSE);
    return () => clearTimeout(timer);
  }, [verified]);

  const finish = (email: string) => {
    toggleModal();
    setIsTold(false);
    setVerified(email);
  };

  return (
    <>
      {modalVisible && <VerifySteps onClose={toggleModal} onVerified={finish} />}
      {verified && isTold && <VerifiedDialog email={verified} onClose={() => setVerified(undefined)} />}
    </>
  );
}

interface VerifyStepsProps {
  onClose: () => void;
  onVerified: (email: string) => void;
}

/** The address, then the code that was mailed to it. */
function VerifySteps({ onClose, onVerified }: VerifyStepsProps) {
  const [email, setEmail] = useState('');
  const [isCodeSent, setIsCodeSent] = useState(false);
  /** The address belongs to another account: the way to the support stays from then on. */
  const [isLinked, setIsLinked] = useState(false);

  return (
    <BottomSheet onClose={onClose}>
      <SheetTitle
        title={isCodeSent ? `Enter the 6 digits code sent to\nyou at ${email}` : 'Verify email'}
        onClose={onClose}
      />
      {isCodeSent ? (
        <CodeStep email={email} onVerified={() => onVerified(email)} onChangeEmail={() => setIsCodeSent(false)} />
      ) : (
        <EmailStep
          email={email}
          isLinked={isLinked}
          onLinked={() => setIsLinked(true)}
          onClose={onClose}
          onSent={(address) => {
            setEmail(address);
            setIsCodeSent(true);
          }}
        />
      )}
    </BottomSheet>
  );
}
