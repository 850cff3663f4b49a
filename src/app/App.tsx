import './start';
import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { listenToBackButton } from '@/navigation/backButton';
import { navigationRef } from '@/navigation/navigation';
import { AboveNavigationBar } from '@/platform/AboveNavigationBar';
import { frame } from '@/platform/frame';
import { GestureRoot } from '@/platform/GestureRoot';
import { links } from '@/platform/links';
import { forgetPlace } from '@/platform/reader';
import { readFromTop } from '@/platform/readFromTop';
import { StoreProvider, useAppSelector } from '@/store';
import { COLORS } from '@/theme/theme';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';
import { OverlayHost } from '@/ui/Overlay';
import { holdTouches } from '@/ui/touches';
import { BookedLeadModal } from './BookedLeadModal';
import { CentralStatusBar } from './CentralStatusBar';
import { LocalAuth } from './LocalAuth';
import { openLink } from './openLink';
import { PermissionHandler } from './PermissionHandler';
import { RootNavigator } from './RootNavigator';
import { Toasts } from './Toasts';

const CouchGuide = lazyUntilLoaded(async () => (await import('@/ui/shared/CouchGuide')).CouchGuide);

const theme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: COLORS.primaryText, background: COLORS.whiteColor },
};

/** For phones that don't give their margins at the start: the app is drawn without waiting for them. */
const wholeWindow: Metrics = {
  frame: { x: 0, y: 0, width: frame.width, height: frame.height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

let shown: string | undefined;

function onStateChange() {
  readFromTop();
  const route = navigationRef.getCurrentRoute()?.key;
  // The second tap of a double tap must not press a control of the screen that the first tap has opened.
  if (route !== shown) {
    holdTouches();
    forgetPlace();
  }
  shown = route;
}

function Guide() {
  const isRunning = useAppSelector(({ couchState }) => couchState.visible);
  return (
    isRunning && (
      <Suspense fallback={null}>
        <CouchGuide />
      </Suspense>
    )
  );
}

export function App() {
  useEffect(listenToBackButton, []);
  useEffect(() => links.onLink((url) => void openLink(url)), []);

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow}>
        <AboveNavigationBar>
          <NavigationContainer
            ref={navigationRef}
            theme={theme}
            documentTitle={{ enabled: false }}
            onStateChange={onStateChange}
          >
            <StoreProvider>
              <OverlayHost>
                <RootNavigator />
              </OverlayHost>
              <LocalAuth />
              <CentralStatusBar />
              <PermissionHandler />
              <Guide />
              <BookedLeadModal />
            </StoreProvider>
          </NavigationContainer>
          <Toasts />
        </AboveNavigationBar>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
