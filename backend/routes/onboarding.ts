import type { OnboardingStatus } from '../../src/api/types/onboarding';
import { get } from '../http';

export const onboarding = [
  // Asked right after the one-time password was checked, when the app has no token yet: the number tells who it is.
  get<OnboardingStatus>(
    '/user/vantiro/resumeJourneyDetails',
    ({ state, query: { mobileNumber }, origin }) => ({
      ...(state.accounts[mobileNumber]?.onboarding ?? { resumePage: 'OTPSubmitted_Success' }),
      wellnessEnabled: true,
      visitSsoUrl: `${origin}/pages/wellness`,
    }),
    { open: true, query: ['mobileNumber'] },
  ),
];
