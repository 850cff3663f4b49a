import type { ViewStyle } from 'react-native';

/** Cuts off what is beyond the view. */
export const clipped: ViewStyle = { overflow: 'hidden' };
