/*
 * Builds three Lottie compositions when the module loads: a car driving past houses, a policy that
 * comes to its car, and a button with a light on its rim. Drawings come in as markup, layer gives
 * them keyframes written as frame, value and easing, and composition or frame stacks them from
 * back to front, so the order of a list decides what covers what. The closing keys return to the
 * opening picture, so a repeat shows no jump. Where something has to jump, as the policy does
 * between frames 74 and 75, its scale is zero at that moment.
 */
import {
  blue,
  box,
  carBody,
  disc,
  green,
  lens,
  line,
  mist,
  navy,
  policy,
  put,
  shadow,
  shield,
  sky,
  tick,
  wheel,
  white,
  yellow,
} from '../drawings.mjs';
import { composition, frame, layer, shapesLayer, still } from '../lottie.mjs';

/**
 * The wheels are children of the body, so they bounce with it and their places are in the body's
 * own units. The lift is multiplied by scale because at counts in units of the composition: at
 * scale 700 the car rises 8.4, which is 1.2 of its own. Keep turns whole, so that the wheels end
 * as they began.
 */
const driving = (at, scale, last, turns, fill = blue) => {
  const bounce = [
    [0, at],
    [last / 4, [at[0], at[1] - (scale / 100) * 1.2]],
    [last / 2, at],
    [(last * 3) / 4, [at[0], at[1] - (scale / 100) * 1.2]],
    [last, at],
  ];
  return layer(
    carBody(fill),
    { at: bounce, scale },
    [-14, 15].map((x) =>
      layer(wheel, {
        at: [x, 13],
        turn: [
          [0, 0],
          [last, 360 * turns, 'even'],
        ],
      }),
    ),
  );
};
/** Comes up at one side and is gone at the other. */
const passing = (art, y, [from, to], start, length, scale = 100) =>
  layer(art, {
    from: start,
    until: start + length,
    at: [
      [start, [from, y]],
      [start + length, [to, y], 'even'],
    ],
    opacity: [
      [start, 0],
      [start + length * 0.2, 100],
      [start + length * 0.8, 100],
      [start + length, 0],
    ],
    scale,
  });

/**
 * Houses start 60 frames apart and take 122 to pass, and the first one starts at frame -60 so that
 * the street is not empty at the beginning. At frame 180 the house that started at 120 stands
 * where that first one stood at frame 0, which closes the loop.
 */
const house = (fill) => `${box(60, 90, 6, fill)}${line('M-14 -24H-10M10 -24H14M-14 0H-10M10 0H14', white, 9)}`;

/** A vehicle is on its way to the club. */
export const vehicleLoader = composition({ width: 800, height: 800, rate: 30, last: 181 }, [
  layer(disc(330, mist), { at: [400, 400] }),
  ...[0, 1, 2].map((index) => passing(house(sky), 400, [760, 40], index * 60 - 60, 122, 190)),
  ...[0, 1].map((index) => passing(house(sky), 400, [760, 40], 120 + index * 60, 122, 190)),
  layer(line('M0 0H660', navy, 12), { at: [70, 596] }),
  ...Array.from({ length: 9 }, (_, index) => passing(line('M0 0H60', white, 4), 596, [730, 10], index * 30 - 60, 61)),
  driving([400, 486], 700, 181, 6),
  layer(shield(yellow) + tick(19, navy, 9), {
    at: [
      [0, [400, 190]],
      [90, [400, 168]],
      [181, [400, 190]],
    ],
    scale: 150,
  }),
]);

/** A policy is read and comes to its car. */
export const motorSync = composition({ width: 1080, height: 1920, rate: 24, last: 96 }, [
  layer(disc(500, mist), { at: [540, 960] }),
  layer(shadow(430, 30, sky), { at: [540, 1540] }),
  layer(policy('motor'), {
    at: [
      [0, [540, 620]],
      [58, [540, 620]],
      [74, [540, 1180], 'in'],
      [75, [540, 620]],
    ],
    scale: [
      [58, 600],
      [74, 0, 'in'],
      [76, 0],
      [92, 600, 'back'],
    ],
  }),
  layer(lens, {
    at: [
      [0, [400, 420]],
      [20, [700, 520]],
      [40, [420, 760]],
      [56, [640, 800]],
      [76, [400, 420]],
    ],
    scale: [
      [0, 0],
      [10, 420, 'back'],
      [50, 420],
      [60, 0, 'in'],
    ],
  }),
  layer(carBody(blue) + put(-14, 13, wheel) + put(15, 13, wheel), {
    at: [540, 1320],
    scale: [
      [0, 1500],
      [70, 1500],
      [76, 1590, 'out'],
      [90, 1500],
    ],
  }),
  layer(disc(24, green) + tick(10, white, 6), {
    at: [900, 1090],
    scale: [
      [72, 0],
      [82, 420, 'back'],
      [90, 420],
      [95, 0, 'in'],
    ],
  }),
]);

/**
 * Half the height as corner radius makes the ends round, and the fixed centre keeps both pills
 * concentric: the one of 312 by 46 leaves a rim of 4 around it.
 */
const pill = (width, height, fill) => layer(box(width, height, height / 2, fill), { at: [160, 27] });
/**
 * The path of the light's centre, from the middle of the bottom to the right, over the top and
 * back. The straight parts run at one speed, 126 units in 50 frames below and 252 in 100 above, so
 * a moved point needs a new frame too.
 */
const edge = [
  [0, [160, 48]],
  [50, [286, 48], 'even'],
  [70, [306, 27], 'even'],
  [90, [286, 6], 'even'],
  [150, [34, 6], 'even'],
  [170, [14, 27], 'even'],
  [190, [34, 48], 'even'],
  [240, [160, 48], 'even'],
];
/**
 * Written as raw Lottie shapes: an ellipse with a radial gradient that fades to nothing at reach.
 * In k the two colour stops come first and the opacity pairs after them, and p has to match the
 * number of colours. The ellipse is only half as high as it is wide.
 */
const glow = (reach, strength) =>
  shapesLayer(
    [
      {
        ty: 'gr',
        it: [
          { ty: 'el', s: still([reach * 2, reach]), p: still([0, 0]) },
          {
            ty: 'gf',
            o: still(strength),
            r: 1,
            t: 2,
            s: still([0, 0]),
            e: still([reach, 0]),
            g: { p: 2, k: still([0, 0.69, 0.8, 1, 1, 0.051, 0.141, 0.42, 0, 1, 1, 0]) },
          },
          { ty: 'tr', p: still([0, 0]), o: still(100) },
        ],
      },
    ],
    { at: edge },
  );

/** A light runs around the edge of a button. */
export const borderGlow = composition({ width: 320, height: 54, last: 240 }, [
  frame(320, 54, [pill(320, 54, navy), glow(120, 100)], { mask: 'M27 0H293a27 27 0 0 1 0 54H27a27 27 0 0 1 0 -54Z' }),
  frame(320, 54, [pill(312, 46, '#0B102A'), glow(60, 30)], {
    mask: 'M27 4H293a23 23 0 0 1 0 46H27a23 23 0 0 1 0 -46Z',
  }),
]);
