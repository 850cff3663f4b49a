import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { archive, policyClock } from '@/assets/icons';
import { hasEnded, isActive, withPending } from '@/common/rules/review';
import { offerNotifications } from '@/store/actions';
import { usePolicyReviewPendingDataHook } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { CountBadge } from '@/ui/CountBadge';
import { SvgImage } from '@/ui/SvgImage';
import { TabLayer } from '@/ui/TabLayer';
import { TextComponent } from '@/ui/TextComponent';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { listedPolicies } from '../listedPolicies';
import { RejectedScreen } from '../rejected/RejectedScreen';
import { PolicyScreen, type PolicyScreenProps } from './PolicyScreen';

const Tab = createBottomTabNavigator<Record<'FetchPolicy' | 'inActive' | 'Rejected', undefined>>();

const offer = 'Enable notifications to get quick updates on your policy coverage details. No spam guaranteed.';

/** Offers notifications: at once if there is nothing to verify, otherwise when the user leaves. */
function useOptIn(isWaiting: boolean, isLoaded: boolean) {
  const isFocused = useScreenFocus();
  const isDone = isFocused && isLoaded && !isWaiting;
  useEffect(() => {
    if (isDone) offerNotifications(offer);
  }, [isDone]);
  const leave = useEffectEvent(() => {
    if (isWaiting) offerNotifications(offer, { after: 100, eventSource: 'policyVerify' });
  });
  useEffect(() => {
    if (isFocused) return () => leave();
  }, [isFocused]);
}

/** The found policies in tabs. The tab bar is hidden, because the list has its own tabs. */
export function PolicyFetched({ route = {} }: Partial<PolicyScreenProps>) {
  const [{ data, lastLoaded }] = usePolicyReviewPendingDataHook();
  const policies = listedPolicies(data.policyPending).map(({ policy }) => policy);
  const active = policies.filter((policy) => isActive(policy)).length;
  const rejected = data.policyPending?.rejectedData?.details?.length ?? 0;
  useOptIn(active + withPending(data.familyReviewData).length > 0, lastLoaded > 0);

  const tab = (label: string, icon: (color: string) => string, count: number) => ({
    tabBarAccessibilityLabel: label,
    tabBarIcon: ({ focused }: { focused: boolean }) => <TabIcon {...{ label, icon, count }} isFocused={focused} />,
  });
  const list = () => <PolicyScreen route={route} />;
  return (
    <Tab.Navigator
      initialRouteName="FetchPolicy"
      screenLayout={({ children }) => <TabLayer>{children}</TabLayer>}
      screenOptions={{ headerShown: false, tabBarShowLabel: false, tabBarStyle: styles.bar }}
    >
      <Tab.Screen name="FetchPolicy" options={tab('Active', policyClock, active)}>
        {list}
      </Tab.Screen>
      <Tab.Screen name="inActive" options={tab('inActive', archive, policies.filter(hasEnded).length)}>
        {list}
      </Tab.Screen>
      {rejected > 0 && (
        <Tab.Screen name="Rejected" options={tab('Rejected', archive, rejected)}>
          {() => <RejectedScreen />}
        </Tab.Screen>
      )}
    </Tab.Navigator>
  );
}

interface TabIconProps {
  label: string;
  icon: (color: string) => string;
  count: number;
  isFocused: boolean;
}

const TabIcon = ({ label, icon, count, isFocused }: TabIconProps) => (
  <View style={styles.tab}>
    <View style={[styles.box, isFocused && styles.focused]}>
      <SvgImage source={{ uri: icon(isFocused ? ink.onDark : '#D3D9E5') }} style={styles.icon} />
      {count > 0 && (
        <View style={styles.badge}>
          <CountBadge count={count} />
        </View>
      )}
    </View>
    <TextComponent variant="DMSansMedium10" style={{ color: isFocused ? ink.onDark : '#D3D9E5' }}>
      {label}
    </TextComponent>
  </View>
);

const styles = StyleSheet.create({
  bar: { display: 'none' },
  tab: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', width: 40, height: 30, borderRadius: 10 },
  focused: { borderRadius: 20, backgroundColor: '#0040FF' },
  icon: { width: 20, height: 20 },
  badge: { position: 'absolute', top: -15, right: -15 },
});
