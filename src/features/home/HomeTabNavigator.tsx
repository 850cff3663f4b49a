import {
  type BottomTabNavigationOptions,
  type BottomTabScreenProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { addPolicyIcon, homeIcon, InsuranceIcon, PortfolioIcon, WellnessIcon } from '@/assets/home/tabs';
import { WelviaWebView } from '@/features/home-sections';
import { HotLeadsHome } from '@/features/leads';
import { AddPolicyManual } from '@/features/policy-intake';
import { InsuranceDashboard } from '@/features/portfolio';
import type { HomeTabParamList } from '@/navigation/params/home';
import { callTrackEvent } from '@/platform/analytics';
import { fetchFamilyData, getClientAccessDetailsValue, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { SvgImage } from '@/ui/SvgImage';
import { screenLayout } from '@/ui/screenLayout';
import { TabLayer } from '@/ui/TabLayer';
import { TextComponent } from '@/ui/TextComponent';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { Home } from './Home';

const Tab = createBottomTabNavigator<HomeTabParamList>();

/** The event that is logged when a tab comes to the front. */
const visits: Record<keyof HomeTabParamList, [event: string, attributes?: Record<string, unknown>]> = {
  DashboardHome: ['Homepage_viewed'],
  Portfolio: ['Portfolio_intent_HP', { Portfolio_BN: true }],
  HotLeadsHome: ['Buy_Insurance_Initiated', { Click_src: 'BuyInsBotMenu' }],
  WelviaWebView: [
    'Button_Click',
    { Button_Name: 'Wellness', Button_navigation: 'bottom nav', Screen_Name: 'HP', Subselections: 'NA' },
  ],
  AddPolicyHomeScreen: ['Add_policy_intent_HP', { Add_Policy_BN: true }],
};

function Visit({ tab, children }: { tab: keyof HomeTabParamList; children: ReactElement }) {
  const isFocused = useScreenFocus();
  useEffect(() => {
    if (isFocused) callTrackEvent(...visits[tab]);
  }, [isFocused, tab]);
  return children;
}

const tabIcon = (title: string, picture: (color: string) => string, side = 16): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: title,
  tabBarIcon: ({ color }) => (
    <View style={styles.tab}>
      <View style={styles.iconBox}>
        <SvgImage source={{ uri: picture(color) }} style={{ width: side, height: side }} />
      </View>
      <TextComponent numberOfLines={1} allowFontScaling={false} style={[styles.label, { color }]}>
        {title}
      </TextComponent>
    </View>
  ),
});

const addPolicyTab: BottomTabNavigationOptions = {
  tabBarAccessibilityLabel: 'Add policy',
  tabBarIcon: () => (
    <View style={styles.addSlot}>
      <View style={styles.add}>
        <SvgImage source={{ uri: addPolicyIcon }} style={styles.addPicture} />
      </View>
    </View>
  ),
};

/** The frame of the app for a user who is signed in: a bar of tabs, the home first. */
export function HomeTabNavigator() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useScreenFocus();
  const hasWellness = useAppSelector(({ authState }) => authState.userDetails?.wellnessEnabled === true);

  useEffect(() => {
    void dispatch(fetchFamilyData());
  }, [dispatch]);
  useEffect(() => {
    if (isFocused) void dispatch(getClientAccessDetailsValue());
  }, [dispatch, isFocused]);

  const bar = [styles.bar, { height: 64 + bottom, paddingBottom: bottom }];
  const plainBar = { tabBarStyle: [...bar, styles.noLine] };

  return (
    <Tab.Navigator
      initialRouteName="DashboardHome"
      screenLayout={({ children, route }) => (
        <Visit tab={route.name as keyof HomeTabParamList}>
          <TabLayer>{screenLayout({ children, route })}</TabLayer>
        </Visit>
      )}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: ink.brand,
        tabBarInactiveTintColor: '#8D9AB2',
        tabBarStyle: bar,
        tabBarIconStyle: styles.icon,
        tabBarItemStyle: styles.item,
      }}
    >
      <Tab.Screen name="DashboardHome" component={Home} options={tabIcon('Home', homeIcon)} />
      <Tab.Screen
        name="Portfolio"
        component={InsuranceDashboard}
        initialParams={{ selected: 'MyPortfolio' }}
        options={tabIcon('Portfolio', PortfolioIcon)}
        listeners={({ navigation }: BottomTabScreenProps<HomeTabParamList, 'Portfolio'>) => ({
          tabPress: (event) => {
            event.preventDefault();
            navigation.navigate('Portfolio', { selected: 'MyPortfolio' });
          },
        })}
      />
      <Tab.Screen
        name="HotLeadsHome"
        component={HotLeadsHome}
        options={{ ...tabIcon('Insurance', InsuranceIcon), ...plainBar }}
      />
      {hasWellness && (
        <Tab.Screen
          name="WelviaWebView"
          component={WelviaWebView}
          options={{ ...tabIcon('Wellness', WellnessIcon, 18), ...plainBar }}
        />
      )}
      <Tab.Screen name="AddPolicyHomeScreen" component={AddPolicyManual} options={addPolicyTab} />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: 0,
    borderTopWidth: 2,
    borderColor: '#EBEEF5',
    backgroundColor: '#FFFFFF',
    elevation: 0,
    boxShadow: 'none',
  },
  noLine: { borderTopWidth: 0 },
  item: { padding: 0, justifyContent: 'center' },
  icon: { width: '100%', height: '100%' },
  tab: { alignItems: 'center', justifyContent: 'center', gap: 5 },
  // All labels stand on one line, whatever the size of their icons.
  iconBox: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
  label: { fontFamily: FONTS.poppinsBold, fontSize: 10, lineHeight: 14, textAlign: 'center' },
  // It hangs lower than the other icons, which stand on a label, and keeps off the edge of the screen.
  addSlot: { width: 46, height: 16, top: 1, alignItems: 'center', justifyContent: 'center', overflow: 'visible' },
  add: { width: 50, height: 50, padding: 2, borderRadius: 25, backgroundColor: '#0066FF' },
  addPicture: { width: 46, height: 46 },
});
