import { lateTab } from '@/ui/lateParts';

export type { ContactInsurerProps } from './sheets/ContactInsurer';
export type { InsurerSheetProps } from './sheets/InsurerTexts';

// Bodies for the sheet with two heights, which the caller draws. They scroll by themselves.

export const ContactInsurer = lateTab(async () => (await import('./sheets/ContactInsurer')).ContactInsurer);
export const AboutInsurer = lateTab(async () => (await import('./sheets/InsurerTexts')).AboutInsurer);
export const ClaimProcess = lateTab(async () => (await import('./sheets/InsurerTexts')).ClaimProcess);
