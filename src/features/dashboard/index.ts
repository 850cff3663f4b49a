/*
 * Offers three widgets, each behind a dynamic import that runs only when the function given to
 * lateSection is called.
 */
import { lateSection } from '@/ui/lateParts';

export const ButtonContainer = lateSection(async () => (await import('./widgets/ButtonContainer')).ButtonContainer);

export const PolicyProgress = lateSection(async () => (await import('./widgets/PolicyProgress')).PolicyProgress);

export const Analysis = lateSection(async () => (await import('./widgets/Analysis')).Analysis);
