import { bin } from '@/assets/icons';
import { ink } from '@/theme/ink';
import { BubbleMenu } from './BubbleMenu';
import { pencil } from './icons/kit';

interface MemberMenuProps {
  /** The distance of the menu from the top of the screen. */
  top: number;
  onEdit: () => void;
  onDelete: () => void;
  onClose: () => void;
}

/** The menu for a member of the family. */
export const MemberMenu = ({ top, onEdit, onDelete, onClose }: MemberMenuProps) => (
  <BubbleMenu
    top={top}
    onClose={onClose}
    rows={[
      { text: 'Edit details', icon: pencil(ink.text), onPress: onEdit },
      { text: 'Delete Member', icon: bin(ink.dangerText), color: ink.dangerText, onPress: onDelete },
    ]}
  />
);
