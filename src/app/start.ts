import './handOver';
import './lateFiles';
import { LogBox } from 'react-native';
import {
  callGetAppUpdateStatusApi,
  callGetDashboardDataApi,
  callGetDashboardLayoutDataApi,
  callGetOnboardingLatestStatusApi,
  connectApi,
} from '@/api';
import { appNotification, coverNotifications } from '@/api/appNotification';
import { askEarly } from '@/api/early';
import { settings } from '@/common/settings';
import { goBack } from '@/navigation/back';
import { navigationRef } from '@/navigation/navigation';
import { dragToScroll } from '@/platform/dragToScroll';
import { connectGmailSignIn } from '@/platform/gmailSignIn';
import { links } from '@/platform/links';
import { connectScript } from '@/platform/script';
import { attribution } from '@/platform/services';
import { action, signedInTokens, store } from '@/store';
import { resetStore } from '@/store/actions';
import { fetchScreen } from './features';
import { firstRoute } from './firstRoute';
import { fixFontScaling } from './fontScaling';

// Runs once, while the app's code loads and before anything is drawn.

connectApi({
  session: signedInTokens,
  logout: resetStore,
});

connectGmailSignIn(appNotification);
coverNotifications(true);

/** Waits for the first screen if the script calls it earlier. */
function open(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
  else setTimeout(open, 50, name, params);
}

type InFront = { index?: number; routes: readonly { name: string; state?: InFront }[] };

/** The names of the route in front and of the screens inside it. */
const namesIn = ({ routes, index = routes.length - 1 }: InFront): string[] => {
  const { name, state } = routes[index]!;
  return [name, ...(state ? namesIn(state) : [])];
};

const route = () => {
  const state: InFront | undefined = navigationRef.getRootState();
  return state ? namesIn(state).join('/') : '';
};

connectScript({
  store,
  open,
  route,
  back: goBack,
});

attribution.start({
  isDebug: false,
  devKey: settings.attributionKey,
  appId: settings.iosAppId,
  onInstallConversionDataListener: true,
  onDeepLinkListener: true,
  timeToWaitForATTUserAuthorization: 5,
  manualStart: false,
});

fixFontScaling();
dragToScroll();
LogBox.ignoreAllLogs();

// The last run saved the app as unlocked. Dialogs that wait for that must not flash up before the lock.
store.dispatch(action.authAction.setLocalAuth(false));
store.dispatch(action.homeAction.changeTopFeature(null));

/** Loads the code and the data of the first screen while the app is being drawn. */
async function askForFirstScreen() {
  fetchScreen(firstRoute());
  askEarly(callGetAppUpdateStatusApi);
  // A link opens another screen.
  const link = await links.launchLink().catch(() => null);
  const { authToken, userDetails, mobileNumber } = store.getState().authState;
  if (!authToken || link) return;
  askEarly(callGetOnboardingLatestStatusApi, userDetails?.mobileNumber || mobileNumber);
  if (firstRoute() !== 'Dashboard') return;
  askEarly(callGetDashboardLayoutDataApi);
  askEarly(callGetDashboardDataApi);
}

void askForFirstScreen();
