import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Open } from './shared';

export type ProfileParamList = {
  Profile: undefined;
  PersonalDetails: undefined;
  ContactDetails: undefined;
  Support: Open;
  Settings: undefined;
  FamilyMember: Open;
  PaymentAndTransaction: undefined;
};

export type ProfileRoutes = {
  ProfileNavigator: NavigatorScreenParams<ProfileParamList> | undefined;
};
