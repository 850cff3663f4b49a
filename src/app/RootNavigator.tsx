import { useLayoutEffect, useState } from 'react';
import { coverNotifications } from '@/api/appNotification';
import { now } from '@/common/clock';
import { splash } from '@/platform/splash';
import { action, store } from '@/store';
import { AppUpdateHandler, type AppUpdateStatus } from './AppUpdateHandler';
import { loadLateFonts } from './fonts';
import { earlyLink } from './openLink';
import { RootStack } from './RootStack';
import { useSessionWork } from './useSessionWork';
import { useStartGate } from './useStartGate';

/** The splash stays up this long after the start, however fast the app is ready. */
const SPLASH_TIME = 3000;
const loadedAt = now();

/** In milliseconds: the first screen is drawn before the browser is busy with the fonts. */
const FONTS_AFTER = 800;

const { stateChange } = action.permissionAction;

function hideSplash() {
  splash.hide();
  coverNotifications(false);
  store.dispatch(stateChange({ splashLottieHiddenTS: now() }));
}

/** The screens of the app, held back until it is known where it opens and whether this version may still be used. */
export function RootNavigator() {
  const [appUpdateStatus, setAppUpdateStatus] = useState<AppUpdateStatus>('checking');
  const isGateOpen = useStartGate();
  const [hasStarted, setHasStarted] = useState(false);
  const isReady = isGateOpen && appUpdateStatus !== 'checking' && appUpdateStatus !== 'update_type_checking';

  useLayoutEffect(() => {
    if (!isReady) return;
    // Set before the first screen: data that loads anew at each start is compared with this time.
    store.dispatch(stateChange({ appOpenTimeStamp: now(), splashLottieHiddenTS: now() }));
    setHasStarted(true);
    const timers = [setTimeout(loadLateFonts, FONTS_AFTER)];
    const remaining = SPLASH_TIME - (now() - loadedAt);
    if (remaining > 0) timers.push(setTimeout(hideSplash, remaining));
    else hideSplash();
    return () => timers.forEach(clearTimeout);
  }, [isReady]);

  const isShown = hasStarted && appUpdateStatus !== 'force_update';
  useSessionWork(isShown);

  return (
    <>
      {isShown && <RootStack launchTarget={earlyLink()} />}
      <AppUpdateHandler appUpdateStatus={appUpdateStatus} setAppUpdateStatus={setAppUpdateStatus} />
    </>
  );
}
