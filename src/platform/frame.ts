import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { platformName } from './platformName';

export interface Size {
  width: number;
  height: number;
}

const sizeOf = (what: 'window' | 'screen'): Size => {
  const { width, height } = Dimensions.get(what);
  return { width, height };
};

const { width, height } = sizeOf('window');
/** What `AboveNavigationBar` leaves free. */
const bar = platformName() === 'android' ? (initialWindowMetrics?.insets.bottom ?? 0) : 0;

/** The size that the app draws in, and that of the phone's whole screen. All other sizes are worked out from it once. */
export const frame: Size & { screen: Size } = { width, height: height - bar, screen: sizeOf('screen') };

/** Starts the app anew, so that it works out all sizes for the window as it is now. */
export const restart = () => reloadAppAsync();
