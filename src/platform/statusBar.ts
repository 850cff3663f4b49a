import { setStatusBarStyle } from 'expo-status-bar';
import { StatusBar } from 'react-native';

export interface StatusBarModule {
  /** The height of the bar, beneath which the screens draw; undefined where the phone gives none. */
  height: number | undefined;
  /** Light icons for dark screens. The bar itself is always transparent. */
  setStyle(icons: 'light' | 'dark'): void;
}

export const statusBar: StatusBarModule = {
  height: StatusBar.currentHeight,
  setStyle: (icons) => setStatusBarStyle(icons, true),
};
