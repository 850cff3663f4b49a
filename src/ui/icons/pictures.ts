/*
 * Draws small icons, most of them from one path that `round` or `sharp` turns into a stroke. The
 * colour parameters have defaults, so each drawing can also be made without arguments.
 */
import { picture } from '@/assets/svg';

const ink = '#010918';
const round = (d: string, color: string, width: number) => `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;
/**
 * Sets square ends and pointed corners itself, where `round` leaves both to what surrounds the
 * path.
 */
const sharp = (d: string, color: string) =>
  `<path d="${d}" stroke="${color}" stroke-width="1.5" stroke-linecap="square" stroke-linejoin="miter"/>`;

/**
 * The dark disc lies lower and further left, so it shows as a rim. The ring of radius 17 and width
 * 2 ends at 18, flush with the light disc.
 */
export const rightRoundedArrowXml = (color = ink) =>
  picture(
    40,
    40,
    `<circle cx="19" cy="21" r="18" fill="#050505"/><circle cx="20" cy="19" r="18" fill="#E4EBFF"/><circle cx="20" cy="19" r="17" stroke="${color}" stroke-width="2"/>${round('M13 19h14m-6-6 6 6-6 6', color, 2)}`,
  );

/**
 * Drawn around 0, 0, so that a translation alone puts each into its circle.
 */
const badges = [
  'M-7 1a7 7 0 0 1 14 0ZM0 1v4.5a2 2 0 0 0 4 0M0 -6v-1.5',
  'M0 6.5C-4.5 3.5-7 1-7-2a3.7 3.7 0 0 1 7-1.7A3.7 3.7 0 0 1 7-2c0 3-2.5 5.5-7 8.5Z',
  'M0 -7.5 6 -5.3V-.5C6 3.3 3.6 5.9 0 7.5-3.6 5.9-6 3.3-6-.5V-5.3ZM-2.6 0-.6 2 2.8-1.9',
  'M-7 -3.5H7V6H-7ZM-3 -3.5V-6.5H3V-3.5M-7 .5H7',
];

/**
 * The centres fall on 22, 58, 94 and 130, which leaves 22 at either end of the 152.
 */
export const CreditCardHomeCardBottomIconXml = () =>
  picture(
    152,
    44,
    `<rect width="152" height="44" rx="22" fill="#FFF"/>${badges
      .map(
        (d, index) =>
          `<g transform="translate(${22 + index * 36} 22)"><circle r="14" fill="#FFF" stroke="#D3D9E5"/>${round(d, ink, 2)}</g>`,
      )
      .join('')}`,
  );

export const BackArrow = (color = '#FFF') => picture(24, 24, round('M20 12H4m7-7-7 7 7 7', color, 2));

/**
 * The boxes differ in width because the upward arrow is centred on 6.5 and the downward one on 6.
 */
export const ExpandArrow = (isUp?: boolean) =>
  isUp ? picture(13, 12, round('m2.5 8 4-4 4 4', '#FFF', 1.5)) : picture(12, 12, round('m2 4 4 4 4-4', '#FFF', 1.5));

export const EditIconXml = () =>
  picture(16, 16, round('m10.3 2.3 2.7 2.7-6.7 6.7-3.2.5.5-3.2ZM8.8 3.8l2.7 2.7M8.5 14.2h5', '#0040FF', 1.5));

export const CheckIconXml = (color = '#0040FF') => picture(16, 16, round('m3 8.3 3.3 3.4L13 4.7', color, 1.5));

export const getCrossIconXml = () => picture(24, 24, round('M6 6l12 12M18 6 6 18', ink, 2));

export const rightArrow = (color = '#FFF') => picture(16, 16, sharp('m6 3.9 4.1 4.1L6 12.1', color));

/**
 * A smaller head than `rightArrow` in the same box: 3.1 deep instead of 4.1.
 */
export const rightPointedArrow = (color = '#FFF') => picture(16, 16, sharp('m6.5 4.9 3.1 3.1-3.1 3.1', color));

export {
  CreditScoreAffectImg1,
  CreditScoreAffectImg2,
  CreditScoreAffectImg3,
  CreditScoreAffectImg4,
  CreditScoreAffectImg5,
} from './creditHabits';
