import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { pathIn } from './fileName';
import { files } from './files';

export interface ViewPicture {
  /**
   * Takes a JPEG picture of what a view shows, as a file of the app, and gives its path. The view has a background,
   * or it comes out black, and says `collapsable={false}`: phones do without views that only hold others.
   */
  take(view: RefObject<ViewInstance | null>, name: string): Promise<string>;
}

export const viewPicture: ViewPicture = {
  async take(view, name) {
    const picture = await captureRef(view, { format: 'jpg', quality: 0.9 });
    return files.write(name, await files.read(pathIn(picture)));
  },
};
