import { Dimensions, type ViewInstance } from 'react-native';
import { frame, stretch } from '@/platform/frame';

/** Where a view lies in the app, and how large it is. The phone measures in its window, over which the app may be stretched. */
export const placeOf = (view: ViewInstance) =>
  new Promise<{ x: number; y: number; width: number; height: number }>((resolve) =>
    view.measureInWindow((x, y, width, height) => {
      const scale = stretch();
      const side = (Dimensions.get('window').width - frame.width * scale) / 2;
      resolve({ x: (x - side) / scale, y: y / scale, width: width / scale, height: height / scale });
    }),
  );
