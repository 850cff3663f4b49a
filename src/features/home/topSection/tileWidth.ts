import { SIZES } from '@/theme/theme';

/** Half the width of the banner's content, less half the gap between two tiles. */
export const HALF_WIDTH = (SIZES.width - 60) / 2;
