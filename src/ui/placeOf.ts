import type { ViewInstance } from 'react-native';
import { stretch } from '@/platform/frame';

/** How far below the top of the app a view begins. The phone measures in its window, over which the app may be stretched. */
export const placeOf = (view: ViewInstance) =>
  new Promise<number>((resolve) => view.measureInWindow((_x, y) => resolve(y / stretch())));
