import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Id } from './shared';

export type AccessKeyParamList = {
  ShareAccesskey: undefined;
  AddMembers: undefined;
  GrantAccessKey: { memberItem?: object; memberId?: Id } | undefined;
  SelectedMembers: { memberItem?: object } | undefined;
  LandingPageAccessKey: undefined;
  DisabledMembers: { familyMemberId?: Id; familyPolicyDetails?: object } | undefined;
};

export type AccessKeyRoutes = {
  AccessKey: NavigatorScreenParams<AccessKeyParamList> | undefined;
  /** One screen for each `step`; the last step leads to the access-key screen that `from` names. */
  AKHelpSlides: { step?: Id; from?: keyof AccessKeyParamList } | undefined;
};
