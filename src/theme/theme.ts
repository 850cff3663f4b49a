import { frame } from '@/platform/frame';
import { COLORS } from './colors';

export { COLORS_NEW } from './colors';
export { COLORS };

/** The names recall other families; every one of them is a DM Sans face. */
export const FONTS = {
  plusJakartaSansRegular: 'DMSans-Regular',
  plusJakartaSansMedium: 'DMSans-Medium',
  plusJakartaSansSemiBold: 'DMSans-SemiBold',
  plusJakartaSansBold: 'DMSans-Bold',
  plusJakartaSansExtraBold: 'DMSans-ExtraBold',
  poppinsRegular: 'DMSans-Regular',
  poppinsMedium: 'DMSans-Medium',
  poppinsSemiBold: 'DMSans-SemiBold',
  poppinsBold: 'DMSans-Bold',
  poppinsExtraBold: 'DMSans-ExtraBold',
  dmSansRegular: 'DMSans-Regular',
};

/** The window that the app draws in, as it was at the start. */
export const SIZES = { width: frame.width, height: frame.height };

export const theme = { COLORS, SIZES, FONTS };
