import { BackHandler } from 'react-native';
import { pressBack } from './back';

/**
 * Call it after the navigation container has mounted: the phone asks the latest listener first, and the container's
 * own would leave the screen before an overlay on it has closed.
 */
export function listenToBackButton() {
  const subscription = BackHandler.addEventListener('hardwareBackPress', pressBack);
  return () => subscription.remove();
}

/** Closes the app. It does nothing on iOS: draw no control for it there. */
export const exitApp = () => BackHandler.exitApp();
