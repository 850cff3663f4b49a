import Constants from 'expo-constants';
import { setStatusBarStyle } from 'expo-status-bar';
import { StatusBar } from 'react-native';
import { platformName } from './platformName';

export interface StatusBarModule {
  /** The height of the bar, beneath which the screens draw; undefined where the phone gives none. */
  height: number | undefined;
  /** Light icons for dark screens. The bar itself is always transparent. */
  setStyle(icons: 'light' | 'dark'): void;
}

/** React Native gives 0 if the window isn't there yet, as on a fast start. The constant is the usual height. */
const androidHeight = () => StatusBar.currentHeight || Constants.statusBarHeight;

export const statusBar: StatusBarModule = {
  height: platformName() === 'android' ? androidHeight() : undefined,
  setStyle: (icons) => setStatusBarStyle(icons, true),
};
