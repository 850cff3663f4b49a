import { lateSheet } from '@/ui/lateParts';

export type { InsurerSheetKind } from './sheets/InsurerSheet';

/** Drawn only while it is open. */
export const InsurerSheet = lateSheet(
  async () => (await import('./sheets/InsurerSheet')).InsurerSheet,
  ({ onClose }) => onClose,
);
