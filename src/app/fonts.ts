import { loadFonts } from '@/theme/fonts';

/** A phone draws a text once, in the face that is there: the first screen has to wait for the app's own. */
export const fontsReady = loadFonts();

/** Called when the first screen is there. */
export const loadLateFonts = () => undefined;
