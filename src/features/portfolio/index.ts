import { lateSection, lateTab } from '@/ui/lateParts';

export type { AddFamilyMembersProps } from './AddFamilyMembers';
export type { FamilyPortfolioTabProps } from './FamilyPortfolioTab';
export { useKYPhooks } from './useKYPhooks';

export const InsuranceDashboard = lateTab(async () => (await import('./InsuranceDashboard')).InsuranceDashboard);

/** The tab opens the member sheet. Nothing in that sheet may draw the tab, or the imports would form a circle. */
export const FamilyPortfolioTab = lateTab(async () => (await import('./FamilyPortfolioTab')).FamilyPortfolioTab);

export const AddFamilyMembers = lateSection(async () => (await import('./AddFamilyMembers')).AddFamilyMembers);

/** A listed policy with its buttons. */
export const Card = lateSection(async () => (await import('./list/Card')).Card);

/** The top of a page that lists one person's policies, on blue. */
export const NewPersonPolicyHead = lateSection(async () => (await import('./list/MemberHeader')).NewPersonPolicyHead);
