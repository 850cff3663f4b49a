import type { NavigatorScreenParams } from '@react-navigation/native';
import type { HomeTabParamList } from './home';
import type { Open } from './shared';

export type SosParamList = {
  SosLanding: { keyword?: string } | undefined;
  MedicalEmergency: { locationPermissionDenied?: string | boolean } | undefined;
  SearchLocation: Open;
  CongratulationsScreen: undefined;
  IllustrationScreen: undefined;
  SetupSOS: { step?: number; isEdit?: string | boolean; keyword?: string } | undefined;
  FinalSosSetupScreen: { isEdit?: string | boolean } | undefined;
  AllSetScreen: undefined;
  SosHomeScreen: { keyword?: string; isComeFromWidgets?: boolean } | undefined;
  vehicleEmergency: { locationPermissionDenied?: string | boolean } | undefined;
  DetailPage: Open;
  SosEmergency: undefined;
  VantiroSupport: { locationPermissionDenied?: string | boolean } | undefined;
  /** A second instance of the home tabs, which SOS screens put beneath themselves. */
  Dashboard: NavigatorScreenParams<HomeTabParamList> | undefined;
};

export type SosRoutes = {
  SosNavigator: NavigatorScreenParams<SosParamList> | undefined;
};
