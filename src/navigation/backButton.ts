import { BackHandler } from 'react-native';
import { pressBack } from './back';

/**
 * Call this after the navigation container has mounted. The phone calls the latest listener first, and the container's own
 * listener would leave the screen without closing the overlay on it.
 */
export function listenToBackButton() {
  const subscription = BackHandler.addEventListener('hardwareBackPress', pressBack);
  return () => subscription.remove();
}

/** Closes the app. On iOS this does nothing, so draw no button for it there. */
export const exitApp = () => BackHandler.exitApp();
