import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { deviceInfo } from './deviceInfo';
import { platformName } from './platformName';

export interface Size {
  width: number;
  height: number;
}

const sizeOf = (what: 'window' | 'screen'): Size => {
  const { width, height } = Dimensions.get(what);
  return { width, height };
};

const [window, screen] = [sizeOf('window'), sizeOf('screen')];
const isAndroid = platformName() === 'android';
/** What `AboveNavigationBar` leaves free. */
const bar = isAndroid ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

/** No phone is wider. A window that is, as an unfolded phone's, may be a phone's again. Upright iPads keep their width. */
const WIDEST = !isAndroid && deviceInfo.isTablet ? Math.min(screen.width, screen.height) : 440;
const width = Math.min(window.width, WIDEST);

/** The app gets at least this height in a window that has it, and then stands in the middle of a wide one. */
const LOWEST = 550;

/**
 * How much larger than it was laid out the app is drawn in the window as it is now. The phone measures places and drags
 * in its window: divide them by this.
 */
export const stretch = (now: Size = sizeOf('window')) => Math.min(now.width / width, Math.max(1, now.height / LOWEST));

/** The size that the app draws in, and that of the phone's whole screen. All other sizes are worked out from it once. */
export const frame: Size & { screen: Size } = { width, height: (window.height - bar) / stretch(window), screen };
