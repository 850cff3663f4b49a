import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from './platformName';

/**
 * Android lays its navigation bar, whose buttons are 48 points high on many phones, over the app. In here everything
 * stands above it, sheets too, and no screen needs to keep its place free.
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
