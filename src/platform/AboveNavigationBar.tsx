import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from './platformName';

/**
 * Android lays its navigation bar over the app, 48 points high on many phones. Whatever is drawn in here ends above the
 * bar, sheets too, so no screen has to leave room for it.
 */
export function AboveNavigationBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  if (platformName() === 'ios') return children;
  return (
    <View style={{ flex: 1, paddingBottom: insets.bottom }}>
      <SafeAreaInsetsContext.Provider value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext.Provider>
    </View>
  );
}
