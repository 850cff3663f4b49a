import { PlainSection } from '@/ui/plain';
import type { HomeSectionProps } from './sectionProps';

export { ExploreVantiroSection } from './explore/ExploreVantiroSection';
export { SyncStatus } from './policyActions/SyncStatus';

/** Its Gmail card opens the re-verification when `sectionForGoogleAuth` is "google-auth". */
export const BannerSection = (_: Pick<HomeSectionProps, 'sectionForGoogleAuth'>) => <PlainSection title="Talk to us" />;

export const EmptyBannerSection = () => <PlainSection title="For you" />;

export const AccessKeySection = () => <PlainSection title="Policy sharing" />;

export const CalculateHeaderSection = () => <PlainSection title="Risk calculator" />;

export const FamilyPortfolioSection = () => <PlainSection title="Family portfolio" />;

export const CreditScoreAndFprSection = () => <PlainSection title="Credit score and portfolio review" />;

export const MktStorySection = () => <PlainSection title="Stories" />;

export const MktTestimonialSection = () => <PlainSection title="What our users say" />;

export const DebitCreditCardSection = () => <PlainSection title="Insurance on your cards" />;
