import { PlainSection } from '@/ui/plain';
import type { HomeSectionProps } from './sectionProps';

export const ExploreVantiroSection = (_: Pick<HomeSectionProps, 'toggleDownTimeModal' | 'setDowntimeContent'>) => (
  <PlainSection title="Explore Vantiro" />
);

/** Its Gmail card opens the re-verification when `sectionForGoogleAuth` is "google-auth". */
export const BannerSection = (_: Pick<HomeSectionProps, 'sectionForGoogleAuth'>) => <PlainSection title="Talk to us" />;

export const EmptyBannerSection = () => <PlainSection title="For you" />;

export const AccessKeySection = () => <PlainSection title="Policy sharing" />;

export const CalculateHeaderSection = () => <PlainSection title="Risk calculator" />;

export const FamilyPortfolioSection = () => <PlainSection title="Family portfolio" />;

export const CreditScoreAndFprSection = (
  _: Pick<HomeSectionProps, 'toggleDownTimeModal' | 'setDowntimeTitle' | 'setDowntimeContent'>,
) => <PlainSection title="Credit score and portfolio review" />;

export const MktStorySection = () => <PlainSection title="Stories" />;

export const MktTestimonialSection = () => <PlainSection title="What our users say" />;

export const DebitCreditCardSection = () => <PlainSection title="Insurance on your cards" />;

/** Running imports and premiums that are due. */
export const SyncStatus = () => null;
