import type { Open } from './shared';

export type OnboardingRoutes = {
  UserSignUp: undefined;
  OtpVerify: Open;
  Achor: undefined;
  BuildPersonalizePortfolio: Open;
  NewPolicyUpload: Open;
  OnboardSuccess: { syncType?: string } | undefined;
  UserDetailsSignUp: Open;
  Permissions: Open;
  ErrorHandle: Open;
  InitialCarouselScreen: undefined;
};
