import { LockFeatureContent } from '../LockFeatureContent';
import type { TopFeatureKey } from '../table';

export const STATIC_CONTENT: Record<TopFeatureKey, { featureTitle: string }> = {
  portfolio: { featureTitle: 'Your insurance coverage' },
  family: { featureTitle: 'Family insurance portfolio' },
  risk: { featureTitle: 'Nivora - Risk Calculator' },
  family_share: { featureTitle: 'Sharing policies with family' },
  know_your_policy: { featureTitle: 'Know your policy' },
  cards: { featureTitle: 'Insurance on your cards' },
};

export type StaticContentProps = { contentType: TopFeatureKey; isLocked?: boolean };

/** What a feature shows while the user has nothing in it. */
export const StaticContent = ({ contentType, isLocked }: StaticContentProps) =>
  isLocked && <LockFeatureContent feature={contentType} />;
