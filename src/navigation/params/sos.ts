import type { NavigatorScreenParams } from '@react-navigation/native';
import type { EmergencyScreens } from './emergency';
import type { HomeTabParamList } from './home';

export type SosParamList = EmergencyScreens & {
  SosLanding: { keyword?: string } | undefined;
  CongratulationsScreen: undefined;
  IllustrationScreen: undefined;
  /** `isEdit` is a text when it comes from a link. */
  SetupSOS: { step?: number; isEdit?: string | boolean; keyword?: string } | undefined;
  FinalSosSetupScreen: { isEdit?: string | boolean } | undefined;
  AllSetScreen: undefined;
  SosHomeScreen: { keyword?: string; isComeFromWidgets?: boolean } | undefined;
  SosEmergency: undefined;
  /** A second instance of the home tabs, which SOS screens put beneath themselves. */
  Dashboard: NavigatorScreenParams<HomeTabParamList> | undefined;
};

export type SosRoutes = {
  SosNavigator: NavigatorScreenParams<SosParamList> | undefined;
};
