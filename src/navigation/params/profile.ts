import type { NavigatorScreenParams } from '@react-navigation/native';

export type ProfileParamList = {
  Profile: undefined;
  PersonalDetails: undefined;
  ContactDetails: undefined;
  Support: undefined;
  Settings: undefined;
  FamilyMember: undefined;
  PaymentAndTransaction: undefined;
};

export type ProfileRoutes = {
  ProfileNavigator: NavigatorScreenParams<ProfileParamList> | undefined;
};
