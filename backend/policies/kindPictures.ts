import { box, disc, green, line, put, red, rupee, white } from '@/assets/drawings';
import { cobalt, signBadge } from '@/assets/motifs/things';
import { byName, svg } from '../files/svg';

const sign = (fill: string, art: string) => box(48, 48, 12, fill) + art;
const drawn = (fill: string, d: string) => sign(fill, line(d, white, 3.2));
const people =
  'M0 0a5 5 0 1 0 0-10A5 5 0 0 0 0 0ZM-8.5 12a8.5 7.5 0 0 1 17 0M-13 2a3 3 0 1 0 0-6 3 3 0 0 0 0 6ZM13 2a3 3 0 1 0 0-6 3 3 0 0 0 0 6ZM-18 11a5 5 0 0 1 5-4.5M18 11a5 5 0 0 0-5-4.5';

/** By the id of the sub-category. The others have the picture of their category. */
const pictures: Record<number, string> = {
  1: signBadge('life'),
  2: sign(green, line('M0 15a15 15 0 1 0 0-30 15 15 0 0 0 0 30Z', white, 3.2) + put(0, 0, rupee(white), 0.9)),
  3: drawn(green, 'M0 -15 13 -10V1C13 9 7 13 0 16-7 13-13 9-13 1V-10ZM-5 0-1 4 6 -4'),
  4: drawn(green, 'M-14 14H14M-9 14V5M0 14V-1M9 14V-6M-12 -4-4 -9 3 -7 12 -15M6 -15h6v6'),
  5: sign(green, line('M13 -7A15 15 0 1 0 15 2M14 -15v8H6', white, 3.2) + put(0, 0, rupee(white), 0.8)),
  6: drawn(green, 'M0 -11 16 -4 0 3-16 -4ZM-9 0V8C-5 12 5 12 9 8V0M16 -4V6'),
  7: drawn(green, 'M-16 6H16M-9 6a9 9 0 0 1 18 0M0 -14v5M-13 -8-9.5 -4.5M13 -8 9.5 -4.5M-9 13H9'),
  8: drawn(green, people),
  9: signBadge('health'),
  10: drawn(red, people),
  11: signBadge('motor'),
  12: signBadge('twoWheeler'),
  13: sign(
    cobalt,
    `<path d="M-17 8V-10H3V8ZM5 8V-4H11L17 2V8Z" fill="${white}"/>${disc(4, white, -9, 9)}${disc(4, white, 10, 9)}`,
  ),
  14: signBadge('home'),
  15: signBadge('travel'),
  23: signBadge('creditCard'),
  25: signBadge('criticalIllness'),
};

export const hasPicture = (subCategoryId: number) => subCategoryId in pictures;

/** The signs of the kinds of insurance. */
export const kindPicture = byName(
  Object.fromEntries(Object.entries(pictures).map(([id, art]) => [id, svg(48, 48, put(24, 24, art))])),
);
