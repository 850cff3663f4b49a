import type { ViewStyle } from 'react-native';

/** A browser would scroll a hidden overflow to whatever gets the focus there, and leave it so. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
