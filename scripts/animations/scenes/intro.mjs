/*
 * Tells in three compositions how scattered policies are gathered in a phone and then checked for
 * what they cover. Small tables give the kinds, places and shares, and the index of an entry
 * staggers its start frame and sets its position. The first two scenes share the table of places,
 * so the policies fly in from about where they were left. Frames run at the usual 60 a second, and
 * the second scene begins at frame 120 instead of 0. Later layers lie over earlier ones.
 */
import {
  badge,
  blue,
  box,
  cabinet,
  disc,
  envelope,
  green,
  line,
  mist,
  navy,
  padlock,
  person,
  phone,
  policy,
  put,
  question,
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
import { composition, layer, pop } from '../lottie.mjs';

/**
 * Spread into each composition, so all three share one canvas whose middle is at 250; the places
 * below are written for it.
 */
const size = { width: 500, height: 500 };
/**
 * Comes first in each scene's list, which puts it behind everything else.
 */
const ground = disc(206, mist);

/** Where the policies lie about, one in each kind of place. */
const places = [
  { kind: 'health', at: [112, 118], turn: -12 },
  { kind: 'motor', at: [392, 112], turn: 12 },
  { kind: 'life', at: [104, 352], turn: 9 },
  { kind: 'home', at: [402, 346], turn: -9 },
];

/** A stack of policies bursts apart: into a mail, a phone, a cabinet and a bag, and leaves a question behind. */
export const intro1 = composition({ ...size, last: 240 }, [
  layer(ground, { at: [250, 246] }),
  layer(shadow(206, 13, sky), { at: [250, 452], opacity: 60 }),
  ...places.map(({ kind, at, turn }, index) =>
    layer(policy(kind), {
      at: [
        [24 + index * 10, [250 + (index - 1.5) * 14, 236 - index * 4]],
        [84 + index * 10, [at[0], at[1] - 26], 'inOut', index % 2 ? 50 : -50],
        [240, [at[0], at[1] - 34]],
      ],
      turn: [
        [24 + index * 10, (index - 1.5) * 9],
        [84 + index * 10, turn],
        [240, -turn / 2],
      ],
      scale: [
        [24, 112],
        [84 + index * 10, 92],
      ],
    }),
  ),
  layer(envelope, { at: [108, 152], scale: pop(72, 22) }),
  layer(phone(84, 120, sky) + line('M-14 -44H14', navy, 6), { at: [396, 156], scale: pop(82, 22), turn: 6 }),
  layer(cabinet, { at: [104, 388], scale: pop(92, 22, 84) }),
  layer(
    line('M-22 -36V-48a12 12 0 0 1 12-12H10a12 12 0 0 1 12 12v12', navy, 9) +
      box(132, 86, 14, yellow) +
      line('M-62 -4H62', navy, 6) +
      box(22, 20, 5, navy),
    {
      at: [396, 392],
      scale: pop(102, 22, 92),
    },
  ),
  layer(person(blue), { at: [250, 374], scale: pop(96, 26, 150) }),
  layer(question, {
    at: [
      [118, [312, 262]],
      [178, [318, 252]],
      [240, [312, 262]],
    ],
    scale: pop(118, 22, 104),
  }),
  layer(question, {
    at: [
      [130, [194, 246]],
      [190, [188, 238]],
      [240, [194, 246]],
    ],
    scale: pop(130, 22, 70),
  }),
]);

/**
 * Must keep the order of `places`: a policy and its row are matched by index alone, so a different
 * order would send a policy into the row of another kind.
 */
const rows = ['health', 'motor', 'life', 'home'];

/** The scattered policies fly into one phone, where they line up as the portfolio. */
export const intro2 = composition({ ...size, first: 120, last: 600 }, [
  layer(ground, { at: [250, 246] }),
  layer(shadow(130, 12, sky), { at: [250, 478], opacity: 60 }),
  layer(
    phone(212, 404),
    {
      at: [250, 262],
      scale: [
        [120, 92],
        [150, 100, 'back'],
      ],
    },
    [
      layer(line('M-26 -184H26', navy, 10)),
      layer(box(176, 74, 14, blue) + put(-58, 0, shield(white), 0.46) + line('M-24 -12H56M-24 12H26', sky, 9), {
        at: [0, -132],
        scale: pop(392, 26),
      }),
      layer(tick(10, blue, 6), {
        at: [-58, -132],
        trim: {
          to: [
            [416, 0],
            [440, 100],
          ],
        },
        opacity: [
          [415, 0],
          [417, 100],
        ],
      }),
      ...rows.flatMap((kind, index) => {
        // The policy of the same index has shrunk to nothing at 208 + index * 46, so its row
        // begins to appear two frames before that and seems to take it in. The last row is full at
        // 366, before the header comes at 392.
        const start = 206 + index * 46;
        // Counted from the middle of the phone, because these layers are its children. With the
        // phone at y 262 the rows stand at 204, 264, 324 and 384, within two units of where the
        // policies land.
        const y = -58 + index * 60;
        // The ticks wait for the whole list: they start at 440, when the tick in the header is
        // fully drawn, and follow 14 frames apart.
        return [
          layer(box(176, 50, 12, mist) + put(-62, 0, badge(kind, 34)) + line('M-32 -8H34M-32 9H8', sky, 7), {
            at: [0, y],
            scale: pop(start, 22),
          }),
          layer(disc(12, green) + tick(5.5, white, 4), { at: [66, y], scale: pop(440 + index * 14, 20) }),
        ];
      }),
    ],
  ),
  ...places.map(({ kind, at, turn }, index) => {
    // The first policy leaves at 150, when the phone has reached full size; the others follow 46
    // frames apart, in step with the rows.
    const start = 150 + index * 46;
    // Removed two frames after its scale reaches zero. Odd entries come from the right, so their
    // bend has the opposite sign; that way all four flights bow upwards. The layers come after the
    // phone, so the policies pass in front of it.
    return layer(policy(kind), {
      until: start + 60,
      at: [
        [start, [at[0], at[1] - 10]],
        [start + 58, [250, 206 + index * 60], 'inOut', index % 2 ? -60 : 60],
      ],
      turn: [
        [start, turn],
        [start + 58, 0],
      ],
      scale: [
        [start, 96],
        [start + 12, 106],
        [start + 50, 60],
        [start + 58, 0, 'in'],
      ],
    });
  }),
  ...[
    [78, 150, 22, 0],
    [424, 120, 28, 10],
    [92, 380, 16, 18],
    [420, 366, 18, 26],
  ].map(([x, y, width, late]) =>
    layer(star(width), {
      at: [x, y],
      scale: [
        [470 + late, 0],
        [500 + late, 100, 'back'],
        [540, 80],
        [600, 100],
      ],
    }),
  ),
]);

/**
 * `share` is the percentage of the bar that is drawn, and also picks its colour: above 50 is
 * green, so 100 and 74 are green and 36 is red. The 74 of the ring above the bars is written
 * separately and doesn't follow these values.
 */
const covers = [
  { kind: 'health', share: 100 },
  { kind: 'motor', share: 74 },
  { kind: 'life', share: 36 },
];

/** A lock opens on the phone: what is covered grows in green, what is missing shows up in red. */
export const intro3 = composition({ ...size, last: 422 }, [
  layer(ground, { at: [250, 246] }),
  layer(shadow(130, 12, sky), { at: [250, 478], opacity: 60 }),
  layer(phone(212, 404), { at: [250, 262] }, [layer(line('M-26 -184H26', navy, 10))]),
  layer(line('M-62 26A66 66 0 1 1 62 26', mist, 20), { at: [250, 180], scale: pop(84, 26) }),
  layer(line('M-62 26A66 66 0 1 1 62 26', green, 20), {
    at: [250, 180],
    opacity: [
      [109, 0],
      [111, 100],
    ],
    trim: {
      to: [
        [110, 0],
        [186, 74],
      ],
    },
  }),
  layer(shield(blue), { at: [250, 176], scale: pop(100, 26, 62) }),
  layer(tick(16, white, 8), {
    at: [250, 176],
    opacity: [
      [125, 0],
      [127, 100],
    ],
    trim: {
      to: [
        [126, 0],
        [150, 100],
      ],
    },
  }),
  ...covers.flatMap(({ kind, share }, index) => {
    // Gives 150, 180 and 210; each bar is finished 60 frames later, so the next one starts while
    // the last still grows.
    const start = 150 + index * 30;
    // Places on the canvas, not in the phone: unlike the rows of the second scene, these layers
    // aren't its children and wouldn't move with it.
    const y = 280 + index * 58;
    // The pale line is the full length and lies under the coloured one. The colour turns visible
    // around start + 10, just as its line begins to grow, so it doesn't show early. A share of 74
    // ends at about 77 of the 104 units.
    return [
      layer(badge(kind, 36), { at: [182, y], scale: pop(start, 22) }),
      layer(line('M0 0H104', mist, 14), {
        at: [220, y],
        opacity: [
          [start, 0],
          [start + 16, 100],
        ],
      }),
      layer(line('M0 0H104', share > 50 ? green : red, 14), {
        at: [220, y],
        opacity: [
          [start + 9, 0],
          [start + 11, 100],
        ],
        trim: {
          to: [
            [start + 10, 0],
            [start + 60, share],
          ],
        },
      }),
    ];
  }),
  layer(padlock(), {
    at: [
      [62, [250, 258]],
      [88, [250, 240], 'in'],
    ],
    scale: [
      [0, 190],
      [34, 200],
      [62, 190],
      [88, 0, 'in'],
    ],
    turn: [
      [12, 0],
      [20, -7],
      [28, 7],
      [36, -5],
      [44, 0],
    ],
  }),
  ...[
    { at: [98, 286], art: disc(38, green) + tick(16, white, 8), start: 258 },
    { at: [408, 394], art: put(0, 0, warning(), 1.9), start: 286 },
    { at: [404, 212], art: put(0, 0, badge('health', 62)), start: 314 },
  ].map(({ at: [x, y], art, start }) =>
    layer(art, {
      at: [
        [start, [x, y + 16]],
        [start + 30, [x, y], 'out'],
        [422, [x, y - 8]],
      ],
      scale: pop(start, 26),
    }),
  ),
  layer(star(22), {
    at: [112, 150],
    scale: [
      [330, 0],
      [360, 100, 'back'],
      [422, 76],
    ],
  }),
]);
