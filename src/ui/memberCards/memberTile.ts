import { SIZES } from '@/theme/theme';

export type MemberTile = { width: number; layout: 'horizontal' | 'vertical'; height: number };

/** One member fills the strip, and two share it. With more, the next tile is partly visible at the edge. */
export function memberTile(count: number, windowWidth = SIZES.width): MemberTile {
  if (count === 1) return { width: windowWidth - 24, layout: 'horizontal', height: 122 };
  const width = count === 2 ? (windowWidth - 30) / 2 : Math.max(0.45 * (windowWidth - 36), 152);
  return { width, layout: 'vertical', height: 192 };
}
