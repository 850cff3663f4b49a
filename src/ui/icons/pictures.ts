import { picture } from '@/assets/svg';

const ink = '#010918';
const round = (d: string, color: string, width: number) => `<path d="${d}" stroke="${color}" stroke-width="${width}"/>`;
const sharp = (d: string, color: string) =>
  `<path d="${d}" stroke="${color}" stroke-width="1.500" stroke-linecap="square" stroke-linejoin="miter"/>`;

export const rightRoundedArrowXml = (color = ink) =>
  picture(
    40,
    40,
    `<circle cx="19" cy="21" r="18" fill="#050505"/><circle cx="20" cy="19" r="18" fill="#E4EBFF"/><circle cx="20" cy="19" r="17" stroke="${color}" stroke-width="2"/>${round('M13 19h14m-6-6 6 6-6 6', color, 2)}`,
  );

const badges = [
  'M-7 1a7 7 0 0 1 14 0ZM0 1v4.500a2 2 0 0 0 4 0M0 -6v-1.500',
  'M0 6.500C-4.500 3.500-7 1-7-2a3.700 3.700 0 0 1 7-1.700A3.700 3.700 0 0 1 7-2c0 3-2.500 5.500-7 8.500Z',
  'M0 -7.500 6 -5.300V-.500C6 3.300 3.600 5.900 0 7.500-3.600 5.900-6 3.300-6-.500V-5.300ZM-2.600 0-.600 2 2.800-1.900',
  'M-7 -3.500H7V6H-7ZM-3 -3.500V-6.500H3V-3.500M-7 .500H7',
];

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

export const ExpandArrow = (isUp?: boolean) =>
  isUp ? picture(13, 12, round('m2.500 8 4-4 4 4', '#FFF', 1.5)) : picture(12, 12, round('m2 4 4 4 4-4', '#FFF', 1.5));

export const EditIconXml = () =>
  picture(
    16,
    16,
    round(
      'm10.300 2.300 2.700 2.700-6.700 6.700-3.200.500.500-3.200ZM8.800 3.800l2.700 2.700M8.500 14.200h5',
      '#0040FF',
      1.5,
    ),
  );

export const CheckIconXml = (color = '#0040FF') => picture(16, 16, round('m3 8.300 3.300 3.400L13 4.700', color, 1.5));

export const getCrossIconXml = () => picture(24, 24, round('M6 6l12 12M18 6 6 18', ink, 2));

export const rightArrow = (color = '#FFF') => picture(16, 16, sharp('m6 3.900 4.100 4.100L6 12.100', color));

export const rightPointedArrow = (color = '#FFF') =>
  picture(16, 16, sharp('m6.500 4.900 3.100 3.100-3.100 3.100', color));

export {
  CreditScoreAffectImg1,
  CreditScoreAffectImg2,
  CreditScoreAffectImg3,
  CreditScoreAffectImg4,
  CreditScoreAffectImg5,
} from './creditHabits';
