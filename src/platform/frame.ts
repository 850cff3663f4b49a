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

/**
 * The width of the widest phones. In a wider window the app is laid out for this one and drawn larger: the window of an
 * unfolded phone may be a phone's again at any time.
 */
export const WIDEST_PHONE = 440;

/** An iPad's layout is as wide as the iPad is upright. */
const widest = !isAndroid && deviceInfo.isTablet ? Math.min(screen.width, screen.height) : WIDEST_PHONE;
const width = Math.min(window.width, widest);

/** The app isn't drawn so large that less of its height than this is left. The sides of a wide, low window stay free. */
const LOWEST = 550;

/**
 * How much larger than it was laid out the app is drawn in the window as it is now. The phone measures places and drags
 * in its window: divide them by this.
 */
export const stretch = (now: Size = sizeOf('window')) => Math.min(now.width / width, Math.max(1, now.height / LOWEST));

/** The size that the app draws in, and that of the phone's whole screen. All other sizes are worked out from it once. */
export const frame: Size & { screen: Size } = { width, height: (window.height - bar) / stretch(), screen };
