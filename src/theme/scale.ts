import { frame, WIDEST_PHONE } from '@/platform/frame';

/** The width that the layouts are drawn on. Only an iPad's is wider than a phone's. */
const designWidth = frame.width > WIDEST_PHONE ? 800 : 360;

/** From the design's points to the window's. Not rounded. */
export const scaleSize = (size: number) => (size * frame.width) / designWidth;

export const reverseScaleSize = (size: number) => Math.round(size / (frame.width / designWidth));
