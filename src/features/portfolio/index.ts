import { lateTab } from '@/ui/lateParts';

export { useKYPhooks } from './useKYPhooks';

export const InsuranceDashboard = lateTab(async () => (await import('./InsuranceDashboard')).InsuranceDashboard);
