import type { Id } from '@/api/types/common';
import { openHome } from '@/navigation/navigation';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';

interface SentSheetProps {
  /** The number of the request. */
  number: Id;
  onClose: () => void;
}

export function SentSheet({ number, onClose }: SentSheetProps) {
  const goHome = () => {
    onClose();
    openHome();
  };
  return (
    <BottomSheet onClose={onClose} tapCloses={false}>
      <SheetTitle title="Inquiry submitted" onClose={onClose} />
      <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
        {'Thank you for reaching out to us. Your service request number is '}
        <TextComponent variant="DMSansBold14" style={{ color: ink.text }}>
          {`${number}.\n`}
        </TextComponent>
        Our experts will reach out to you shortly.
      </TextComponent>
      <OnboardButton title="Go to home" onPress={goHome} />
    </BottomSheet>
  );
}
