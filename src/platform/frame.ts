import { Dimensions } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

const sizeOf = (what: 'window' | 'screen'): Size => {
  const { width, height } = Dimensions.get(what);
  return { width, height };
};

/** The size that the app draws in, and that of the phone's whole screen. Read once: turning the phone changes neither. */
export const frame: Size & { screen: Size } = { ...sizeOf('window'), screen: sizeOf('screen') };
