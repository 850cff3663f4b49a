import type { AnimationData } from '@/platform/Animation';
import defaultSourceAnimation from '@/assets/onboarding/defaultSource.json';
import gmailSourceAnimation from '@/assets/onboarding/gmailSource.json';
import pdfSourceAnimation from '@/assets/onboarding/pdfSource.json';
import physicalCopySourceAnimation from '@/assets/onboarding/physicalCopySource.json';
import { digilockerSource, gmailSource, manualSource, pdfSource, photoSource } from '@/assets/onboarding/sources';

/** What each source is started with. */
export type SourceStarts = {
  handleGmailConnect: () => void;
  handleDigiLocker: () => void;
  toggleDocumentUpload: () => void;
  togglePhotoDocumentUpload: () => void;
  handleManualEntryNavigation: () => void;
};

type Source = { start: keyof SourceStarts; icon: string; animation?: AnimationData };

const pdf: Source = { start: 'toggleDocumentUpload', icon: pdfSource, animation: pdfSourceAnimation };

/** By the names that the server gives them. */
const sources: Partial<Record<string, Source>> = {
  Gmail: { start: 'handleGmailConnect', icon: gmailSource, animation: gmailSourceAnimation },
  Digilocker: { start: 'handleDigiLocker', icon: digilockerSource },
  PDF: pdf,
  'Upload PDF': { ...pdf, animation: undefined },
  'Physical Copy': { start: 'togglePhotoDocumentUpload', icon: photoSource, animation: physicalCopySourceAnimation },
  'Manual Entry': { start: 'handleManualEntryNavigation', icon: manualSource },
};

/** A source that this version doesn't know starts nothing. */
export function startSource(starts: SourceStarts, source = '') {
  const name = sources[source]?.start;
  if (name) starts[name]();
}

/** The server's picture, or else our own. */
export const iconOf = (source = '', logo = '') => logo || sources[source]?.icon;

export const animationOf = (source = '') => sources[source]?.animation ?? defaultSourceAnimation;
