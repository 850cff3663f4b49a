import { lateSheet } from '@/ui/lateParts';

export type { InsurerSheetKind } from './sheets/InsurerSheet';

// Both are drawn only while they are open.

export const KnowPolicy = lateSheet(
  async () => (await import('./sheets/KnowPolicy')).KnowPolicy,
  ({ onClose }) => onClose,
);

export const InsurerSheet = lateSheet(
  async () => (await import('./sheets/InsurerSheet')).InsurerSheet,
  ({ onClose }) => onClose,
);
