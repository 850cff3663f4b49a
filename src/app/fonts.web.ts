/** A browser draws its texts again when their face arrives, so nothing waits for the faces or for the code that asks. */
import('@/theme/fonts').then(({ loadFonts }) => loadFonts()).catch(() => undefined);

export const fontsReady = Promise.resolve();
