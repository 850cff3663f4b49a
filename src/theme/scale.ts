import { deviceInfo } from '@/platform/deviceInfo';
import { frame } from '@/platform/frame';
import { platformName } from '@/platform/platformName';

/** The width that the layouts are drawn on. Android tablets stretch the phone's layout. */
const designWidth = platformName() === 'ios' && deviceInfo.isTablet ? 800 : 360;

/** From the design's points to the window's. Not rounded. */
export const scaleSize = (size: number) => (size * frame.width) / designWidth;

export const reverseScaleSize = (size: number) => Math.round(size / (frame.width / designWidth));
