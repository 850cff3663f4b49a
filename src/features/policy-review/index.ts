import { lateTab } from '@/ui/lateParts';

export const PolicyScreen = lateTab(async () => (await import('./verify/PolicyScreen')).PolicyScreen);
export const RejectedScreen = lateTab(async () => (await import('./rejected/RejectedScreen')).RejectedScreen);
