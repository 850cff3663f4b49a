import type { ViewStyle } from 'react-native';

/** With "hidden", the browser would scroll to an element that gets the focus beyond the edge, and never back. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
