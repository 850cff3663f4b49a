import { phone } from './browserPhone';
import type { StatusBarModule } from './statusBar';

/** The browser draws no bar, but the screens keep its place free as on a phone. */
export const statusBar: StatusBarModule = {
  height: 24,
  setStyle: (icons) => {
    phone.statusBar = icons;
  },
};
