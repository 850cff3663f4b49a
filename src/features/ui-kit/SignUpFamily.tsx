import { useState } from 'react';
import { DashBoardModal } from '@/features/family';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { Sample } from './Sample';

/** The family's sheet as a part of the sign-up, which no screen opens. */
export function SignUpFamily() {
  const [isOpen, setIsOpen] = useState(false);
  const [hasFamily, setHasFamily] = useState(false);
  return (
    <Sample of={`DashBoardModal ObModal${hasFamily ? ', closed with somebody in the family' : ''}`}>
      <ThemeButton title="Add your family" onPress={() => setIsOpen(true)} />
      <DashBoardModal
        ObModal
        modalVisible={isOpen}
        toggleModal={() => setIsOpen(false)}
        setNavigateState={setHasFamily}
      />
    </Sample>
  );
}
