// All that the home draws below its top, in one file that loads late.
export { AccessKeySection } from './AccessKeySection';
export { BannerCarousel as EmptyBannerSection } from './BannerCarousel';
export { CalculateHeaderSection } from './CalculateHeaderSection';
export { CreditScoreAndFprSection } from './CreditScoreAndFprSection';
export { DebitCreditCardSection } from './DebitCreditCardSection';
export { ExploreVantiroSection } from './explore/ExploreVantiroSection';
export { FamilyPortfolioSection } from './FamilyPortfolioSection';
export { BannerSection } from './gmail/BannerSection';
export { MktStorySection } from './MktStorySection';
export { MktTestimonialSection } from './MktTestimonialSection';
export { SyncStatus } from './policyActions/SyncStatus';
