import {
  badge,
  blue,
  box,
  disc,
  green,
  line,
  mist,
  navy,
  padlock,
  phone,
  put,
  red,
  shield,
  sky,
  star,
  tick,
  white,
  yellow,
} from '../drawings';
import { picture } from '../svg';

const cloud = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    '<path d="M-34 14a13 13 0 0 1-2-26A18 18 0 0 1-3-20 15 15 0 0 1 26-12a13 13 0 0 1 5 26Z" fill="#F5F9FF"/>',
    size,
  );

/** The new version comes down onto a phone: a lighter, smoother app. */
export const updatePicture = picture(
  360,
  207,
  `<path fill="#E0E9FC" d="M0 0h360v207H0Z"/>${cloud(66, 62, 1.1)}${cloud(306, 48, 0.9)}${cloud(298, 128, 0.7)}
<ellipse cx="180" cy="196" rx="118" ry="8" fill="${sky}"/>
${put(180, 112, phone(104, 168), 1)}${line('M168 38h24', navy, 5)}
<circle cx="180" cy="96" r="27" fill="none" stroke="${mist}" stroke-width="8"/><path d="M180 69a27 27 0 1 1-24.6 38" fill="none" stroke="${green}" stroke-width="8"/>
${line('M180 84v22m-9-9 9 9 9-9', blue, 6)}
${put(180, 152, box(68, 22, 11, blue))}${line('M164 152h32', white, 4)}
${put(94, 128, badge('health', 40), 1, -10)}${put(268, 90, badge('motor', 36), 1, 10)}${put(258, 156, shield(green), 0.42)}${put(258, 156, tick(8, white, 4))}
${put(112, 78, star(10))}${put(236, 46, star(8))}`,
);

const step = (x: number, art: string) => `${put(x, 36, disc(26, mist))}${put(x, 36, art)}`;

/** What the new version brings: fewer faults, more speed, better care. */
export const updateSteps = picture(
  280,
  72,
  `<path d="M80 36h34M166 36h34" stroke="${sky}" stroke-width="3" stroke-dasharray="1 8"/>
${step(46, line('M-10 2a10 10 0 0 1 20 0v4a10 10 0 0 1-20 0ZM-5 -9-8 -14M5 -9l3-5M-10 4h-6M10 4h6M0 -6V15', blue, 3))}
${step(140, `<path d="M3 -17-12 3H-1L-4 17 12 -4H1Z" fill="${yellow}"/>`)}
${step(234, put(0, 0, shield(green), 0.32) + tick(6, white, 3.5))}`,
);

const stage = (body: string) => picture(160, 120, `${disc(54, mist, 80, 58)}${body}`);

export const lockPicture = stage(
  `${put(80, 58, shield(), 0.88)}${put(80, 60, padlock(white), 0.76)}${put(132, 28, star(9))}${put(30, 84, star(7))}`,
);

const bell = `<path d="M-28 18V-6C-28 -24-16 -36 0 -36S28 -24 28 -6V18L36 28H-36Z" fill="${blue}"/>${line('M-9 36a9 9 0 0 0 18 0M0 -36v-7', navy, 6)}`;

export const notificationPicture = stage(
  `${put(80, 60, bell, 1, 8)}${put(108, 30, disc(13, red))}${line('M108 25v10', white, 4)}${line('M34 44a28 28 0 0 0 0 28M126 50a28 28 0 0 1 0 22', sky, 5)}`,
);

export const locationPicture = stage(
  `<path d="M36 84 62 74 98 86 124 76V102L98 112 62 100 36 110Z" fill="${white}" stroke="${sky}" stroke-width="3"/>${line('M62 74v26M98 86v26', sky, 3)}
<path d="M80 96C62 74 52 60 52 45a28 28 0 0 1 56 0c0 15-10 29-28 51Z" fill="${blue}"/>${disc(11, white, 80, 45)}`,
);

/** A request that is already under way. */
export const clockCheck = picture(
  48,
  48,
  `${line('M41.5 19A18 18 0 1 0 24 40M22 12v11l7 4.5', white, 4)}${disc(10.5, white, 36, 36)}${put(36, 36, tick(4.8, '#FF5E00', 3))}`,
);
