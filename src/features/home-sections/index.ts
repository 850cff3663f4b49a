import { lateSection, lateTab } from '@/ui/lateParts';

export type { HomeSectionProps } from './sectionProps';

const sections = () => import('./sections');

export const ExploreVantiroSection = lateSection(async () => (await sections()).ExploreVantiroSection);
export const BannerSection = lateSection(async () => (await sections()).BannerSection);
export const EmptyBannerSection = lateSection(async () => (await sections()).EmptyBannerSection);
export const AccessKeySection = lateSection(async () => (await sections()).AccessKeySection);
export const CalculateHeaderSection = lateSection(async () => (await sections()).CalculateHeaderSection);
export const FamilyPortfolioSection = lateSection(async () => (await sections()).FamilyPortfolioSection);
export const CreditScoreAndFprSection = lateSection(async () => (await sections()).CreditScoreAndFprSection);
export const MktStorySection = lateSection(async () => (await sections()).MktStorySection);
export const MktTestimonialSection = lateSection(async () => (await sections()).MktTestimonialSection);
export const DebitCreditCardSection = lateSection(async () => (await sections()).DebitCreditCardSection);
export const SyncStatus = lateSection(async () => (await sections()).SyncStatus);

export const MailIdList = lateSection(async () => (await import('./MailIdList')).MailIdList);
export const ReferFriendShare = lateSection(async () => (await import('./ReferFriendShare')).ReferFriendShare);
export const WelviaWebView = lateTab(async () => (await import('./WelviaWebView')).WelviaWebView);
