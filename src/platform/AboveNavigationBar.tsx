import type { ReactNode } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from './platformName';

/**
 * Android lays its navigation bar over the app, 48 points high on many phones, and the keyboard too. Whatever is drawn
 * in here ends above both, sheets too, so no screen has to leave room for them.
 */
export function AboveNavigationBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  if (platformName() === 'ios') return children;
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, marginBottom: insets.bottom }}>
      {/* The app's layers fill their parent, and would ignore its padding. */}
      <View style={{ flex: 1 }}>
        <SafeAreaInsetsContext.Provider value={{ ...insets, bottom: 0 }}>{children}</SafeAreaInsetsContext.Provider>
      </View>
    </KeyboardAvoidingView>
  );
}
