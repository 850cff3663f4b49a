/*
 * Builds compositions about how well someone is covered: a gauge with bars, three shield tiles, a
 * calculator and a row of card perks. Gauge and needle are shared markup with the origin at the
 * foot of the needle, so the two must be given the same place and scale wherever they are used.
 * Lists of kinds and paths are spread into layers, with places and start frames worked out from
 * the index. Coloured parts lie over pale ones that stay, and are faded or shrunk away before the
 * end so that the start matches.
 */
import {
  badge,
  blue,
  box,
  disc,
  green,
  line,
  mist,
  navy,
  person,
  policy,
  red,
  shadow,
  shield,
  sky,
  star,
  tick,
  warning,
  white,
  yellow,
} from '../drawings.mjs';
import { composition, layer } from '../lottie.mjs';

/** A gauge of three colours, 200 wide, around its needle's foot. */
const gauge = `${line('M-90 0A90 90 0 0 1 -45 -77.900', red, 28)}${line('M45 -77.900A90 90 0 0 1 90 0', green, 28)}${line('M-38 -81.600A90 90 0 0 1 38 -81.600', yellow, 28)}`;
/**
 * Points straight up at turn 0 and swings around its origin. Negative turns lead to the left: -62
 * lies in the red, -10 and 22 in the yellow, 46 in the green.
 */
const needle = `<path d="M-8 0-2.500 -74a2.500 2.500 0 0 1 5 0L8 0Z" fill="${navy}"/>${disc(15, navy)}${disc(5, white)}`;

/**
 * The order gives the rows from top to bottom and the order in which they fill. Each name needs
 * its entry in shares.
 */
const kinds = ['health', 'life', 'motor'];
/**
 * Percentages of the bar's length, used directly as the end of the trim. Values above 50 are drawn
 * in green; the others in red and with a warning, here only life, whose bar covers about 40 of 118
 * units.
 */
const shares = { health: 86, life: 34, motor: 62 };

/** Are you covered? The needle looks for the answer, and the gaps come to light. */
export const nivoraIndicator = composition({ width: 500, height: 282, last: 300 }, [
  layer(shadow(200, 10), { at: [250, 262] }),
  layer(gauge, { at: [146, 196], scale: 120 }),
  layer(needle, {
    at: [146, 196],
    scale: 120,
    turn: [
      [0, -62],
      [70, 46],
      [120, -10],
      [180, 22],
      [240, 22],
      [300, -62],
    ],
  }),
  ...kinds.flatMap((kind, index) => {
    // The rows lie at 82, 144 and 206.
    const y = 82 + index * 62;
    // The bars start at 70, 96 and 122 and take 50 frames. The short one is full at 146, well
    // before its warning appears at 170.
    const start = 70 + index * 26;
    const share = shares[kind];
    // The trim has no key that empties the bar again, so this fade clears all rows together by 284
    // and leaves only the pale tracks for the restart.
    const shown = [
      [start, 0],
      [start + 1, 100],
      [262, 100],
      [284, 0],
    ];
    // The pale track goes under the coloured bar and has the same start and length, so the
    // uncovered part stays visible. The bar ends at 456, which is also where the warning sits.
    return [
      layer(badge(kind, 42), { at: [298, y] }),
      layer(line('M0 0H118', mist, 16), { at: [338, y] }),
      layer(line('M0 0H118', share > 50 ? green : red, 16), {
        at: [338, y],
        opacity: shown,
        trim: {
          to: [
            [start, 0],
            [start + 50, share],
          ],
        },
      }),
      ...(share > 50
        ? []
        : [
            layer(warning(), {
              at: [456, y - 22],
              scale: [
                [170, 0],
                [192, 80, 'back'],
                [262, 80],
                [280, 0, 'in'],
              ],
            }),
          ]),
    ];
  }),
]);

/**
 * The three shield tiles share this canvas and length, and their keys are set for 180 frames.
 */
const tile = (layers) => composition({ width: 120, height: 120, last: 180 }, layers);
/**
 * The coloured parts of two tiles are drawn in these same coordinates and meet the same tip at 54.
 * They only fit while they keep the outline's place and its scale of 84; their pulse changes the
 * height alone, so the sides stay on the edge.
 */
const outline = `<path d="M0 -52 44 -36V-4C44 26 24 44 0 54-24 44-44 26-44 -4V-36Z" fill="${white}" stroke="${sky}" stroke-width="5"/>`;

/** Part of the shield is missing. */
export const shortfall = tile([
  layer(outline, { at: [56, 62], scale: 84 }),
  layer(`<path d="M-44 8H44C40 32 22 46 0 54-22 46-40 32-44 8Z" fill="${red}"/>`, {
    at: [56, 62],
    scale: [
      [0, [84, 84]],
      [60, [84, 70]],
      [120, [84, 84]],
    ],
  }),
  layer(warning(yellow), {
    at: [94, 28],
    scale: [
      [0, 84],
      [40, 104],
      [90, 84],
      [130, 104],
      [180, 84],
    ],
  }),
]);
/** Almost all of it is there. */
export const nearlyCovered = tile([
  layer(outline, { at: [56, 62], scale: 84 }),
  layer(`<path d="M-44 -22H44V-4C44 26 24 44 0 54-24 44-44 26-44 -4Z" fill="${green}"/>`, {
    at: [56, 62],
    scale: [
      [0, [84, 84]],
      [60, [84, 76]],
      [120, [84, 84]],
    ],
  }),
  layer(tick(16, white, 8), {
    at: [56, 66],
    opacity: [
      [11, 0],
      [12, 100],
      [160, 100],
      [176, 0],
    ],
    trim: {
      to: [
        [12, 0],
        [44, 100],
      ],
    },
  }),
]);
/** More cover comes on top. */
export const additionalCover = tile([
  layer(shield(), {
    at: [56, 62],
    scale: [
      [0, 84],
      [30, 84],
      [48, 92, 'out'],
      [76, 84],
    ],
  }),
  layer(tick(16, white, 8), { at: [56, 62] }),
  layer(disc(20, green) + line('M0 -9V9M-9 0H9', white, 6), {
    at: [
      [10, [94, 10]],
      [42, [94, 30], 'in'],
    ],
    scale: [
      [8, 0],
      [26, 90, 'back'],
      [150, 90],
      [172, 0, 'in'],
    ],
  }),
]);

/** What you have is weighed against what you need. */
export const insuranceCalculator = composition({ width: 1312, height: 640, rate: 29.97, last: 180 }, [
  layer(shadow(520, 22, sky), { at: [656, 596] }),
  layer(person(blue), { at: [236, 430], scale: 300 }),
  ...['health', 'life'].map((kind, index) =>
    layer(policy(kind), {
      from: index * 60,
      until: index * 60 + 70,
      at: [
        [index * 60, [300, 300]],
        [index * 60 + 50, [800, 420], 'inOut', -200],
        [index * 60 + 66, [800, 500], 'in'],
      ],
      scale: [
        [index * 60, 0],
        [index * 60 + 14, 200, 'back'],
        [index * 60 + 44, 170],
        [index * 60 + 66, 0, 'in'],
      ],
    }),
  ),
  layer(gauge, { at: [860, 500], scale: 340 }),
  layer(needle, {
    at: [860, 500],
    scale: 340,
    turn: [
      [0, -60],
      [56, -60],
      [84, -6, 'back'],
      [116, -6],
      [144, 54, 'back'],
      [160, 54],
      [180, -60],
    ],
  }),
  layer(star(44), {
    at: [1230, 120],
    scale: [
      [140, 0],
      [154, 100, 'back'],
      [176, 0, 'in'],
    ],
  }),
]);

/**
 * Strokes around the origin, used twice each: dark on the resting circle and white on the lit one.
 * A fifth would not fit, since it would stand at 166 in a picture 152 wide and fade out at 260 of
 * 240 frames.
 */
const perks = [
  'M-7 1a7 7 0 0 1 14 0ZM0 1v4.500a2 2 0 0 0 4 0M0 -6v-1.500',
  'M0 6.500C-4.500 3.500-7 1-7-2a3.700 3.700 0 0 1 7-1.700A3.700 3.700 0 0 1 7-2c0 3-2.500 5.500-7 8.500Z',
  'M0 -7.500 6 -5.300V-.500C6 3.300 3.600 5.900 0 7.500-3.600 5.900-6 3.300-6-.500V-5.300ZM-2.600 0-.600 2 2.800-1.900',
  'M-7 -3.500H7V6H-7ZM-3 -3.500V-6.500H3V-3.500M-7 .500H7',
];

/** What comes with a credit card lights up in turn. */
export const cardPerks = composition({ width: 152, height: 44, last: 240 }, [
  layer(box(152, 44, 22, white), { at: [76, 22] }),
  ...perks.flatMap((d, index) => {
    // Centres at 22, 58, 94 and 130, which leaves 22 at both ends of the bar.
    const at = [22 + index * 36, 22];
    // A perk fades out until 60 while the next begins at 54, so the light passes on without a gap.
    // The last is dark at 210, which leaves 30 quiet frames before the repeat.
    const lit = [
      [index * 50 + 4, 0],
      [index * 50 + 18, 100],
      [index * 50 + 44, 100],
      [index * 50 + 60, 0],
    ];
    // The resting circle is never hidden; the lit one is laid over it. Its radius of 14.5 is that
    // of the circle plus half its outline, so at full size no grey edge shows.
    return [
      layer(
        `<circle cx="0" cy="0" r="14" fill="${white}" stroke="#D3D9E5" stroke-width="1"/>${line(d, '#010918', 2)}`,
        { at },
      ),
      layer(disc(14.5, blue) + line(d, white, 2), {
        at,
        opacity: lit,
        scale: [
          [index * 50 + 4, 90],
          [index * 50 + 24, 106, 'back'],
          [index * 50 + 60, 100],
        ],
      }),
    ];
  }),
]);
