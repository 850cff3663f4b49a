import type { MemberId } from '@/common/members';

export type OnboardingRoutes = {
  UserSignUp: undefined;
  /** The number that the code was sent to, without country code. */
  OtpVerify: { mobileNo?: string } | undefined;
  Achor: undefined;
  BuildPersonalizePortfolio: undefined;
  /** The member for whom the policies come in; none is the user. */
  NewPolicyUpload: { familyMemberId?: MemberId } | undefined;
  /** The source of the user's first policies: "gmail", "Digilocker", "uploaded PDF" or "manual entry". */
  OnboardSuccess: { syncType?: string } | undefined;
  UserDetailsSignUp: undefined;
  Permissions: { name?: string; email?: string; dob?: string } | undefined;
  ErrorHandle: undefined;
  InitialCarouselScreen: undefined;
};
