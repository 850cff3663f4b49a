import {
  badge,
  blue,
  box,
  car,
  card,
  disc,
  green,
  key,
  lens,
  line,
  mist,
  navy,
  person,
  phone,
  policy,
  put,
  red,
  rupee,
  shield,
  sky,
  slate,
  tick,
  white,
  yellow,
} from '../drawings';
import { picture } from '../svg';

// The tiles of the explore area: one thing each, on the same pale ground.

const tile = (art: string, size = 72) =>
  picture(
    size,
    size,
    `<rect x="2" y="2" width="${size - 4}" height="${size - 4}" rx="20" fill="${mist}"/>${put(size / 2, size / 2, art)}`,
  );

const paper = (art: string) =>
  `<path d="M-15 -22H9L17 -14V22H-15a3 3 0 0 1-3-3V-19a3 3 0 0 1 3-3Z" fill="${white}" stroke="${sky}" stroke-width="2"/>${art}`;
const coin = (x: number, y: number) => put(x, y, disc(10, yellow) + put(0, 0, rupee(navy), 0.72));

export const kypXml = tile(put(-4, -2, policy('life'), 0.42) + put(10, 8, lens, 0.34));
export const creditXml = tile(
  put(0, -2, card(), 0.33, -6) + put(15, 12, shield(yellow), 0.26) + put(15, 12, tick(5, navy, 2.6)),
);
export const wellnessXml = tile(
  `<path d="M0 22C-14 13-23 5-23 -6A12 12 0 0 1 0 -12 12 12 0 0 1 23 -6C23 5 14 13 0 22Z" fill="${red}"/>${line('M-15 1h7l5-9L3 9 7 1h8', white, 3)}`,
);
export const familyXml = tile(
  put(-12, -2, person(green), 0.43) + put(12, -2, person(navy), 0.43) + put(0, 4, person(yellow), 0.32),
);
export const accessXml = tile(
  put(-6, -2, policy('health'), 0.42, -6) + put(9, 11, disc(12, navy)) + put(8, 11, key, 0.25),
);
export const nivoraXml = tile(
  `${line('M-21 10A21 21 0 0 1 -11 -8.5', red, 7)}${line('M11 -8.5A21 21 0 0 1 21 10', green, 7)}${line('M-8 -10A21 21 0 0 1 8 -10', yellow, 7)}${line('M0 11 9 -1', navy, 4)}${disc(5, navy, 0, 11)}`,
);
export const insuranceXml = tile(
  `${put(-3, 0, paper(put(-3, -9, badge('life', 13)) + line('M-11 6H9M-11 13H2', sky, 3)))}${put(14, 12, disc(11, blue) + line('M5 -1a5.5 5.5 0 1 0 .3 3.5M5.8 -5V-.8H1.6', white, 2))}`,
);
export const motorXml = tile(put(0, 0, car(blue)), 73);
export const sosXml = tile(
  `<path d="M-15 14V0a15 15 0 0 1 30 0V14Z" fill="${red}"/>${box(42, 9, 3, navy, 'transform="translate(0 17)"')}${line('M0 -3V6', white, 4)}${line('M0 -21V-25M-16 -15l-3-3M16 -15l3-3', red, 3.5)}`,
);
export const fastagXmlNew = tile(
  `${put(0, 7, car(green), 0.9)}${put(0, -17, box(30, 15, 4, navy))}${line('M-9 -20V-14M-5 -20V-14M-1 -20V-14M3 -20V-14M9 -20V-14', white, 2)}`,
  73,
);
export const challanXml = tile(
  `${put(-5, 0, paper(line('M-10 -10H2M-10 -2H8M-10 6H4', sky, 3)))}${put(14, 4, box(17, 38, 7, navy) + disc(4.5, red, 0, -11) + disc(4.5, yellow) + disc(4.5, green, 0, 11))}`,
  73,
);
export const pucXml = tile(
  `${put(4, -5, car(blue), 0.78)}${disc(5, slate, -24, 10)}${disc(4, sky, -27, 1)}<path d="M2 24C0 9 9 4 25 5 25 19 16 26 2 24Z" fill="${green}"/>${line('M3 23 15 13', white, 2.4)}`,
  73,
);
export const mobileXml = tile(
  `${put(-3, 0, phone(72, 122), 0.43)}${put(-3, -5, badge('life', 19))}${line('M-9 13H3', sky, 3)}${coin(14, 12)}`,
);
export const utilityXml = tile(
  `<path d="M-8 11C-8 5-16 2-16 -8a16 16 0 0 1 32 0C16 2 8 5 8 11Z" fill="${yellow}"/>${line('M-5 -8 0 -3 5 -8M0 -3V10', white, 2.6)}${line('M-7 16H7M-4 22H4', navy, 4)}`,
);
export const talkXml = tile(
  `<path d="M-19 -20H9a6 6 0 0 1 6 6V-2a6 6 0 0 1-6 6H-8L-17 12V4h-2a6 6 0 0 1-6-6V-14a6 6 0 0 1 6-6Z" fill="${blue}"/>${disc(2.3, white, -13, -8)}${disc(2.3, white, -5, -8)}${disc(2.3, white, 3, -8)}<path d="M2 8H14c3 0 5-2 5-5V-4h1a5 5 0 0 1 5 5V12a5 5 0 0 1-5 5H19V23L11 17H2a5 5 0 0 1-4-5Z" fill="${yellow}"/>`,
);
export const supportXml = tile(
  `${put(0, 5, person(blue), 0.46)}${line('M-13 -5V-7a13 13 0 0 1 26 0V-5', navy, 3.5)}${box(7, 11, 3, navy, 'transform="translate(-13 -2)"')}${box(7, 11, 3, navy, 'transform="translate(13 -2)"')}${line('M13 4q-1 7-8 7', navy, 2.4)}`,
);
export const paymentXml = tile(
  `<path d="M-18 -22H12V22L7 18 2 22-3 18-8 22-13 18-18 22Z" fill="${white}" stroke="${sky}" stroke-width="2"/>${put(-3, -9, rupee(blue))}${line('M-11 5H5', sky, 3)}${put(13, 9, disc(11, green) + line('M0 -5.5V0L4 2.5', white, 2.4))}`,
);
export const referXml = tile(
  `${box(40, 26, 4, blue, 'transform="translate(0 9)"')}${box(46, 11, 4, navy, 'transform="translate(0 -7)"')}${line('M0 -11V20', yellow, 6)}${line('M0 -13C-4 -26-18 -24-13 -15-11 -12-5 -13 0 -13 5 -13 11 -12 13 -15 18 -24 4 -26 0 -13', yellow, 4)}`,
);
const tooth = Array.from(
  { length: 8 },
  (_, index) => `<rect x="-5" y="-24" width="10" height="12" rx="3" fill="${navy}" transform="rotate(${index * 45})"/>`,
).join('');
export const settingsXml = tile(`${tooth}${disc(18, navy)}${disc(7.5, sky)}`);

/** Drawn larger than the size that it names. */
export const insurancesRenXml = picture(
  43,
  43,
  `<rect width="43" height="43" rx="12" fill="${mist}"/>${put(20, 21, shield(), 0.29)}${put(20, 21, tick(6, white, 3))}${put(31, 31, disc(8, green) + line('M0 -3.5V3.5M-3.5 0H3.5', white, 2.2))}`,
).replace('width="43" height="43"', 'width="20" height="20"');

export const viewMoreSmallRightArrowXml = picture(
  12,
  12,
  '<path d="M2 6h8M6.8 2.8 10 6 6.8 9.2" stroke="#1E56FF" stroke-width="1.5"/>',
);
