import type { RouteName } from '@/navigation/routes';

interface Step {
  /** The page to resume at, as the server knows it. */
  dropPage: string;
  route: Extract<RouteName, 'NewPolicyUpload' | 'Dashboard' | 'NivoraScreen'>;
}

const SOURCES: Step = { dropPage: 'Profile_Question', route: 'NewPolicyUpload' };

/** For users without policies the server says where to begin. */
const withoutPolicies: Partial<Record<string, Step>> = {
  Homepage: { dropPage: 'HomePage', route: 'Dashboard' },
  Journey_RA: { dropPage: 'RiskAnalyser_Landing_Page', route: 'NivoraScreen' },
};

/** The page after the sign-up form: for a user with policies, the choice of their sources. */
export const nextStep = (categories: string[], redirectPage = '') =>
  (categories.includes('NA') && withoutPolicies[redirectPage]) || SOURCES;
