import type { NavigatorScreenParams } from '@react-navigation/native';

export type HomeTabParamList = {
  DashboardHome:
    | {
        /** What a link wants to be opened: "talk-to-us", "add-family-member", "refer-a-friend" and others. */
        section?: string;
        /** The top feature, or the talk-to-us option, that `section` is about. */
        selectedFeature?: string;
      }
    | undefined;
  /** "MyPortfolio" or "Family". */
  Portfolio: { selected?: string } | undefined;
  HotLeadsHome: undefined;
  WelviaWebView: undefined;
  AddPolicyHomeScreen: undefined;
};

export type HomeRoutes = {
  Dashboard: NavigatorScreenParams<HomeTabParamList> | undefined;
};
