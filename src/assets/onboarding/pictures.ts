import {
  blue,
  box,
  disc,
  green,
  line,
  mist,
  navy,
  phone,
  put,
  red,
  shadow,
  sky,
  star,
  tick,
  warning,
  white,
  yellow,
} from '../drawings';
import { picture } from '../svg';

/** The round control that leads back. */
export const backCircle = picture(
  40,
  40,
  '<circle cx="20" cy="20" r="19.5" fill="#FFF" stroke="#DCDDE5"/><path d="m22.5 14-6 6 6 6" stroke="#010918" stroke-width="2"/>',
);

/** A curve ball hits the phone. */
export const wentWrong = picture(
  280,
  220,
  `${disc(98, mist, 140, 104)}${put(140, 206, shadow(92, 8, sky))}
<g transform="rotate(6 140 112)">${put(140, 112, phone(104, 172))}${line('M128 38h24', navy, 5)}${disc(5, navy, 122, 92)}${disc(5, navy, 158, 92)}${line('M122 124q18-15 36 0', navy, 5)}${put(140, 164, box(62, 20, 10, sky))}</g>
<path d="M14 150C20 84 40 66 66 66" stroke="${blue}" stroke-width="5" stroke-dasharray="1 13"/>
${disc(17, yellow, 76, 70)}${line('M66 59q8 11 1 24M86 57q-8 12 1 24', white, 3)}${line('M84 40l-4-11M66 40l-9-8M62 100l-10 7', red, 5)}
${put(220, 52, warning(), 0.9)}${put(238, 172, star(10))}${put(44, 182, star(8))}`,
);

const toggle = (track: string, knob: number) =>
  picture(
    44,
    24,
    `<rect width="44" height="24" rx="12" fill="${track}"/><circle cx="${knob}" cy="12" r="9" fill="#FFF"/>`,
  );
export const toggleOn = toggle(blue, 32);
export const toggleOff = toggle('#B1B8C7', 12);

/** Runs out from the end of a heading. */
export const ornament = picture(
  40,
  12,
  `<path d="M14 6h24" stroke="${sky}" stroke-width="1.5"/><path d="M14 6h14" stroke="${blue}" stroke-width="1.5"/>${put(7, 6, star(5.5, blue))}`,
);

export const bullet = picture(16, 16, `${disc(8, '#E4F6EF', 8, 8)}${put(8, 8, tick(3.2, green, 1.6))}`);

/** The box to tick, pointed at. */
export const checkHint = picture(
  280,
  56,
  `<rect x="1" y="1" width="278" height="54" rx="12" fill="${mist}" stroke="${sky}" stroke-width="2"/>${put(34, 28, box(24, 24, 6, blue))}${put(34, 28, tick(6.5, white, 3.5))}
${line('M62 22h118M62 36h74', sky, 6)}${put(232, 28, line('M30 0H-14M-2 -12-14 0-2 12', blue, 5))}`,
);
