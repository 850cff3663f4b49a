import { loadFonts } from '@/theme/fonts';

/** A phone doesn't draw a text again when its font has loaded, so the first screen waits for the app's own fonts. */
export const fontsReady = loadFonts();

/** Called when the first screen is there. */
export const loadLateFonts = () => undefined;
