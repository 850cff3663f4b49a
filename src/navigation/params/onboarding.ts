import type { Open } from './shared';

export type OnboardingRoutes = {
  UserSignUp: undefined;
  /** The number that the code was sent to, without country code. */
  OtpVerify: { mobileNo?: string } | undefined;
  Achor: undefined;
  BuildPersonalizePortfolio: Open;
  NewPolicyUpload: Open;
  /** The source of the user's first policies: "gmail", "Digilocker", "uploaded PDF" or "manual entry". */
  OnboardSuccess: { syncType?: string } | undefined;
  UserDetailsSignUp: Open;
  Permissions: { name?: string; email?: string; dob?: string } | undefined;
  ErrorHandle: undefined;
  InitialCarouselScreen: undefined;
};
