import './start';
import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { lazy, Suspense, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { listenToBackButton } from '@/navigation/backButton';
import { navigationRef } from '@/navigation/navigation';
import { links } from '@/platform/links';
import { StoreProvider, useAppSelector } from '@/store';
import { COLORS } from '@/theme/theme';
import { OverlayHost } from '@/ui/Overlay';
import { BookedLeadModal } from './BookedLeadModal';
import { CentralStatusBar } from './CentralStatusBar';
import { LocalAuth } from './LocalAuth';
import { openLink } from './openLink';
import { PermissionHandler } from './PermissionHandler';
import { RootNavigator } from './RootNavigator';
import { Toasts } from './Toasts';

const LazyCouchGuide = lazy(async () => ({ default: (await import('@/ui/CouchGuide')).CouchGuide }));

const theme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: COLORS.primaryText, background: COLORS.whiteColor },
};

function Guide() {
  const isRunning = useAppSelector(({ couchState }) => couchState.visible);
  return (
    isRunning && (
      <Suspense fallback={null}>
        <LazyCouchGuide />
      </Suspense>
    )
  );
}

export function App() {
  useEffect(listenToBackButton, []);
  useEffect(() => links.onLink(openLink), []);

  return (
    <View style={styles.frame}>
      <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
        <StoreProvider>
          <RootNavigator />
          <OverlayHost />
          <LocalAuth />
          <CentralStatusBar />
          <PermissionHandler />
          <Guide />
          <BookedLeadModal />
        </StoreProvider>
      </NavigationContainer>
      <Toasts />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
