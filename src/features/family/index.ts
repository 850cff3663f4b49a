import { lateSheet } from '@/ui/lateParts';

export type { AddMemberModalProps } from './AddMemberModal';
export type { DashBoardModalProps, SavedMember } from './props';
export type { SaveNomineeModalProps } from './SaveNomineeModal';

export const DashBoardModal = lateSheet(
  async () => (await import('./DashBoardModal')).DashBoardModal,
  ({ modalVisible, toggleModal }) => modalVisible && toggleModal,
);

/** Picks the nominee of a group policy. Drawn only while it is open. */
export const SaveNomineeModal = lateSheet(
  async () => (await import('./SaveNomineeModal')).SaveNomineeModal,
  ({ toggleModal }) => toggleModal,
);

/** The people found in policies. Drawn only while it is open. */
export const AddMemberModal = lateSheet(
  async () => (await import('./AddMemberModal')).AddMemberModal,
  ({ toggleModal }) => toggleModal,
);
