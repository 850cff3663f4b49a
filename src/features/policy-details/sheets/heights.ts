import type { ContactUs } from '@/api/types/policies';
import { SIZES } from '@/theme/theme';

export const heights = (first: number, second: number): [number, number] => [
  SIZES.height * first,
  SIZES.height * second,
];

/** The heights of a sheet with a long text. A sheet without text stays low. */
export const textHeights = (text: unknown) => heights(0.25, text ? 0.8 : 0.22);

const HEADER = 88;
const ROW = 56;

/** High enough to show every contact without scrolling, also in a low window. */
export function contactHeights(contact: ContactUs | null | undefined): [number, number] {
  const ways = [contact?.mobile, contact?.whatsapp, contact?.email].filter((way) => way != null).length;
  const [first, second] = ways > 1 ? heights(0.1, ways > 2 ? 0.32 : 0.25) : textHeights(false);
  return [first, Math.max(second, HEADER + ways * ROW)];
}

/** Hides the page behind a sheet, which keeps its place. */
export const COVER = '#0B0D12';
