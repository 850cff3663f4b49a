/*
 * Maps the server's source names to the handler that starts each source and to the animation that
 * fits it.
 */
import defaultSourceAnimation from '@/assets/onboarding/defaultSource.json';
import gmailSourceAnimation from '@/assets/onboarding/gmailSource.json';
import pdfSourceAnimation from '@/assets/onboarding/pdfSource.json';
import physicalCopySourceAnimation from '@/assets/onboarding/physicalCopySource.json';
import type { AnimationData } from '@/platform/Animation';

/** What the sources are started with. */
export type SourceStarts = {
  handleGmailConnect: () => void;
  handleDigiLocker: () => void;
  toggleDocumentUpload: () => void;
  togglePhotoDocumentUpload: () => void;
  handleManualEntryNavigation: () => void;
};

/** By the names that the server gives them. */
const sources: Partial<Record<string, keyof SourceStarts>> = {
  Gmail: 'handleGmailConnect',
  Digilocker: 'handleDigiLocker',
  PDF: 'toggleDocumentUpload',
  'Upload PDF': 'toggleDocumentUpload',
  'Physical Copy': 'togglePhotoDocumentUpload',
  'Manual Entry': 'handleManualEntryNavigation',
};

/** A source that this version doesn't know starts nothing. */
export function startSource(starts: SourceStarts, source = '') {
  // Two names may lead to one handler: 'PDF' and 'Upload PDF' both open the document upload.
  const name = sources[source];
  if (name) starts[name]();
}

/**
 * Sources without an entry, such as 'Digilocker', get the default animation, and so does a user
 * who named no source.
 */
const animations: Partial<Record<string, AnimationData>> = {
  Gmail: gmailSourceAnimation,
  PDF: pdfSourceAnimation,
  'Physical Copy': physicalCopySourceAnimation,
};

export const animationOf = (source = '') => animations[source] ?? defaultSourceAnimation;
