import { useEffect, useState } from 'react';
import { BottomSheet } from '@/ui/BottomSheet';
import { SheetTitle } from '@/ui/SheetTitle';
import { CodeStep } from './forwarding/CodeStep';
import { EmailStep } from './forwarding/EmailStep';
import { VerifiedDialog } from './forwarding/VerifiedDialog';

export interface VerifyEmailModalProps {
  modalVisible: boolean;
  /** Closes the sheet. It may be called twice, so it must not toggle. */
  toggleModal: () => void;
}

/** In milliseconds. The dialog opens after the sheet has gone. */
const PAUSE = 1000;

/**
 * Registers a mail address from which the user forwards policies. Keep this component mounted after the sheet has
 * closed: a moment later it opens a dialog that names the address.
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
  /** The address belongs to another account. From then on the sheet offers the support. */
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
