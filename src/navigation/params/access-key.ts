import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AccessKeyMember } from '@/common/records/accessKey';
import type { Id } from '@/common/records/values';

/** A member of the family to whom policies can be shown. */
type Grantee = {
  familyMemberId?: Id | null;
  name?: string;
  relation?: string;
  photoLink?: string | null;
  mobileNumber?: string;
  whatsapp?: string;
  email?: string;
};

export type AccessKeyParamList = {
  ShareAccesskey: undefined;
  AddMembers: undefined;
  /** `memberId` comes from a link, and goes first. */
  GrantAccessKey: { memberItem?: Grantee; memberId?: Id } | undefined;
  SelectedMembers: { memberItem: Grantee } | undefined;
  LandingPageAccessKey: undefined;
  DisabledMembers: { familyMemberId?: Id; familyPolicyDetails?: AccessKeyMember } | undefined;
};

export type AccessKeyRoutes = {
  AccessKey: NavigatorScreenParams<AccessKeyParamList> | undefined;
  /** One screen for each `step`; the last step leads to the access-key screen that `from` names. */
  AKHelpSlides: { step?: Id; from?: keyof AccessKeyParamList } | undefined;
};
