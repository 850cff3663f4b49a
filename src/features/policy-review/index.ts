import { lateTab } from '@/ui/lateParts';

export const PolicyFetched = lateTab(async () => (await import('./verify/PolicyFetched')).PolicyFetched);
