import { lateSheet } from '@/ui/lateParts';

export type { DashBoardModalProps } from './DashBoardModal';

export const DashBoardModal = lateSheet(
  async () => (await import('./DashBoardModal')).DashBoardModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);
