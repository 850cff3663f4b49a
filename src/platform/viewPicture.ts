import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface ViewPicture {
  /** Takes a JPEG picture of what a view shows, as a file of the app, and gives its path. */
  take(view: RefObject<View | null>, name: string): Promise<string>;
}

/** No installed package can do it on phones yet, so there it fails, as it does for a view that is gone. */
export const viewPicture: ViewPicture = {
  take: async () => {
    throw new Error('This phone takes no pictures of views');
  },
};
