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

/** React Native measures the window, which on a fast start isn't there yet: it then says 0. The other knows the usual bar. */
const androidHeight = () => StatusBar.currentHeight || Constants.statusBarHeight;

export const statusBar: StatusBarModule = {
  height: platformName() === 'android' ? androidHeight() : undefined,
  setStyle: (icons) => setStatusBarStyle(icons, true),
};
