import { untilItComes } from '@/ui/lazyUntilLoaded';

/** A browser draws its texts again when their font has loaded, so nothing waits for the fonts. */
export const fontsReady = Promise.resolve();

/** Called when the first screen is there; the splash still covers it. */
export const loadLateFonts = () => untilItComes(() => import('@/theme/fonts')).then(({ loadFonts }) => loadFonts());
