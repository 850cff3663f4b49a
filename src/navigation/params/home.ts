import type { NavigatorScreenParams } from '@react-navigation/native';

export type HomeTabParamList = {
  DashboardHome: { section?: string } | undefined;
  Portfolio: { selected?: string } | undefined;
  HotLeadsHome: undefined;
  WelviaWebView: undefined;
  AddPolicyHomeScreen: undefined;
};

export type HomeRoutes = {
  Dashboard: NavigatorScreenParams<HomeTabParamList> | undefined;
};
