import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from './platformName';
import { Stretched } from './Stretched';

/**
 * Android lays its navigation bar over the app, 48 points high on many phones, and the keyboard too. Whatever is drawn
 * in here ends above both, sheets too, so no screen has to leave room for them.
 */
export function AboveNavigationBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  if (platformName() === 'ios') return <Stretched insets={insets}>{children}</Stretched>;
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, marginBottom: insets.bottom }}>
      <Stretched insets={{ ...insets, bottom: 0 }}>{children}</Stretched>
    </KeyboardAvoidingView>
  );
}
