/*
 * Composes the moving pictures of the app's features, their locked variants, two halves of a
 * loading home, a glowing badge and a family portfolio as Lottie objects, all while the module
 * loads. Helpers turn a start frame and a place into keyframes, a layer joins them with SVG
 * markup, and a composition sets the canvas and length. Layers go from back to front, and the
 * curve in a keyframe shapes the way to it, not from it. The helpers are constants, so they must
 * stand above the pictures that call them. The locked pictures and the loaders end as they began,
 * so they can loop.
 */
import {
  badge,
  blue,
  box,
  card,
  disc,
  folderBack,
  folderFront,
  green,
  key,
  lens,
  line,
  mist,
  navy,
  padlock,
  person,
  policy,
  put,
  red,
  shadow,
  shield,
  sky,
  star,
  tick,
  white,
  yellow,
} from '../drawings.mjs';
import { composition, layer, pop, shapesLayer, still, track } from '../lottie.mjs';

// Drawn 140 wide, so everything in them is large. Each builds its picture once, and holds it.
const build = (layers) =>
  composition({ width: 600, height: 600, rate: 30, last: 60 }, [layer(disc(262, mist), { at: [300, 300] }), ...layers]);
/**
 * Starts `by` units below the target, since y grows downwards, and takes 16 frames: rise(8, [200,
 * 210], 150) goes from y 360 at frame 8 to 210 at frame 24. The `back` curve overshoots by about a
 * twentieth before it settles. It doesn't hide the drawing before its start, so callers pair it
 * with a scale that grows from zero.
 */
const rise = (start, [x, y], by = 90) => [
  [start, [x, y + by]],
  [start + 16, [x, y], 'back'],
];
/**
 * `size` goes to the star's drawing and not to its scale, which ends at 100. A start of 28 keeps
 * the star at nothing until then, shows it full at frame 37 and leaves it there.
 */
const burst = ([x, y], start, size = 36) => layer(star(size), { at: [x, y], scale: pop(start, 9) });

/** Policies rise out of the folder that keeps them. */
export const portfolio = build([
  layer(put(0, 0, folderBack, 2.1), { at: [300, 352], scale: pop(0, 12) }),
  layer(policy('health'), {
    at: rise(8, [200, 210], 150),
    turn: [
      [8, 0],
      [24, -13],
    ],
    scale: pop(8, 8, 190),
  }),
  layer(policy('motor'), {
    at: rise(16, [400, 210], 150),
    turn: [
      [16, 0],
      [32, 13],
    ],
    scale: pop(16, 8, 190),
  }),
  layer(policy('life'), { at: rise(12, [300, 184], 160), scale: pop(12, 8, 200) }),
  layer(put(0, 0, folderFront + put(0, 14, shield(white), 0.64) + put(0, 14, tick(15, blue, 8)), 2.1), {
    at: [300, 352],
    scale: pop(0, 12),
  }),
  burst([512, 118], 28, 40),
]);

/**
 * Drawn around its own origin, which is where the scalloped edge meets the middle, so it grows and
 * drops from that point. The second path is the lighter middle panel and repeats the scallops
 * between -115 and 115; change both paths together or the edges part. At its resting place of
 * [300, 268] the canopy reaches from x 70 to 530 and the tip stands at y 28.
 */
const umbrella = `<path d="M-230 0C-230 -128-128 -214 0 -214S230 -128 230 0C206 -26 134 -26 115 0 92 -26 23 -26 0 0-23 -26-92 -26-115 0-134 -26-206 -26-230 0Z" fill="${blue}"/><path d="M-115 0C-100 -120-50 -190 0 -214 50 -190 100 -120 115 0 92 -26 23 -26 0 0-23 -26-92 -26-115 0Z" fill="#4775FF"/>${line('M0 -214V-240', navy, 16)}`;

/** A family gathers under one umbrella. */
export const family = build([
  layer(person(green), { at: rise(2, [178, 404], 60), scale: pop(2, 12, 216) }),
  layer(person(navy), { at: rise(7, [422, 404], 60), scale: pop(7, 12, 216) }),
  layer(person(yellow), { at: rise(12, [300, 432], 60), scale: pop(12, 12, 170) }),
  layer(umbrella, {
    at: [
      [16, [300, 120]],
      [32, [300, 268], 'back'],
    ],
    scale: [
      [14, [0, 0]],
      [30, [100, 100], 'back'],
    ],
  }),
  burst([520, 110], 28),
]);

/** The needle of a gauge swings into the green. */
export const risk = build([
  layer(line('M-180 0A180 180 0 0 1 -90 -155.900', red, 62), {
    at: [300, 364],
    trim: {
      to: [
        [2, 0],
        [12, 100],
      ],
    },
    opacity: [
      [1, 0],
      [3, 100],
    ],
  }),
  layer(line('M90 -155.900A180 180 0 0 1 180 0', green, 62), {
    at: [300, 364],
    trim: {
      to: [
        [16, 0],
        [26, 100],
      ],
    },
    opacity: [
      [15, 0],
      [17, 100],
    ],
  }),
  layer(line('M-76 -163.200A180 180 0 0 1 76 -163.200', yellow, 62), {
    at: [300, 364],
    trim: {
      to: [
        [9, 0],
        [19, 100],
      ],
    },
    opacity: [
      [8, 0],
      [10, 100],
    ],
  }),
  layer(`<path d="M-17 0 -5 -150a5 5 0 0 1 10 0L17 0Z" fill="${navy}"/>`, {
    at: [300, 364],
    turn: [
      [6, -84],
      [38, 58, 'back'],
    ],
    scale: pop(4, 8),
  }),
  layer(disc(36, navy) + disc(13, white), { at: [300, 364], scale: pop(2, 8) }),
  layer(shield() + tick(19, white, 10), { at: [300, 478], scale: pop(26, 12, 140) }),
]);

/** A policy passes from one hand to another. */
export const familyShare = build([
  layer(
    line('M-150 0C-90 -150 90 -150 150 0', sky, 14).replace('stroke-width', 'stroke-dasharray="2 30" stroke-width'),
    {
      at: [300, 236],
      opacity: [
        [10, 0],
        [20, 100],
      ],
    },
  ),
  layer(person(blue), { at: rise(0, [170, 400], 60), scale: pop(0, 12, 230) }),
  layer(person(navy), { at: rise(4, [430, 400], 60), scale: pop(4, 12, 230) }),
  layer(policy('health'), {
    at: [
      [10, [170, 270]],
      [38, [300, 176], 'inOut', -50],
    ],
    turn: [
      [10, -24],
      [38, 0],
    ],
    scale: [
      [8, 0],
      [18, 120, 'back'],
      [38, 180],
    ],
  }),
  layer(disc(44, yellow) + put(-4, 0, key.replaceAll(yellow, navy), 0.62), { at: [386, 262], scale: pop(30, 10, 130) }),
]);

/** A lens runs over a policy: what is covered, and what is not. */
export const knowYourPolicy = build([
  layer(box(300, 400, 34, white, `stroke="${sky}" stroke-width="10"`), {
    at: rise(0, [280, 292], 80),
    scale: pop(0, 10),
  }),
  layer(badge('life', 92), { at: [206, 176], scale: pop(6, 10) }),
  layer(line('M0 0H98M0 32H56', sky, 16), {
    at: [284, 162],
    opacity: [
      [8, 0],
      [14, 100],
    ],
  }),
  ...[
    [272, green],
    [346, green],
    [420, red],
  ].map(([y, fill], index) =>
    layer(
      disc(24, fill) +
        (fill === red ? line('M-9 -9 9 9M9 -9 -9 9', white, 8) : tick(10, white, 8)) +
        line('M52 0H176', sky, 16),
      { at: [186, y], scale: pop(12 + index * 6, 10) },
    ),
  ),
  layer(lens, {
    at: [
      [8, [470, 150]],
      [22, [330, 250]],
      [38, [428, 392]],
    ],
    scale: [
      [6, 0],
      [16, 230, 'back'],
    ],
  }),
]);

/** The cover that comes with a card unfolds over it. */
export const cards = build([
  layer(card(green), {
    at: [
      [4, [300, 350]],
      [20, [326, 262], 'back'],
    ],
    turn: [
      [4, 0],
      [20, 9],
    ],
    scale: [
      [0, 0],
      [12, 250, 'back'],
    ],
  }),
  layer(card(), {
    at: rise(2, [290, 356], 60),
    turn: [
      [4, 0],
      [20, -7],
    ],
    scale: [
      [0, 0],
      [12, 260, 'back'],
    ],
  }),
  layer(shield(yellow) + tick(20, navy, 10), {
    at: [
      [18, [452, 380]],
      [32, [458, 416], 'back'],
    ],
    scale: pop(18, 14, 190),
  }),
  burst([118, 170], 26, 40),
  burst([498, 132], 30, 28),
]);

/** A ring that runs once around the pictures of a feature that is still locked. */
const ring = shapesLayer(
  [
    {
      ty: 'gr',
      it: [
        { ty: 'el', s: still([392, 392]), p: still([0, 0]) },
        {
          ty: 'gs',
          o: still(100),
          w: still(16),
          g: { p: 2, k: still([0, 0.118, 0.337, 1, 1, 0.902, 0.933, 0.996]) },
          s: still([-196, 0]),
          e: still([196, 0]),
          t: 1,
          lc: 2,
          lj: 2,
        },
        { ty: 'tr', p: still([0, 0]), o: still(100) },
      ],
    },
  ],
  {
    at: [220, 220],
    turn: [
      [0, 0],
      [90, 360, 'linear'],
    ],
  },
);
/**
 * Three seconds that loop: the ring has made one full turn at frame 90, at a steady speed, so the
 * seam doesn't show. The ring is one object used by all the locked pictures, and its shapes go
 * into each result uncopied, so a change made to them in one result would appear in the others.
 */
const locked = (layers) =>
  composition({ width: 440, height: 440, rate: 30, last: 90 }, [
    layer(disc(188, mist), { at: [220, 220] }),
    ring,
    ...layers,
  ]);
/** The pictures leave again, so that the next round can begin. */
const visit = (start, size) => [
  [start, 0],
  [start + 14, size, 'back'],
  [78, size],
  [88, 0, 'in'],
];
/**
 * Growing takes 14 frames and the shake waits for 16, so the lock is at full size before it moves.
 * With a start of 28 it grows until 42, shakes from 44 to 60 and shrinks from 78 to 88. The
 * leaving frames of `visit` are fixed, so a start must stay below 64 to keep the keyframes in
 * order.
 */
const lockBadge = (start) =>
  layer(padlock(), {
    at: [220, 324],
    scale: visit(start, 150),
    turn: [
      [start + 16, 0],
      [start + 20, -10],
      [start + 24, 10],
      [start + 28, -6],
      [start + 32, 0],
    ],
  });

/**
 * The people start five frames apart, and the last is full at 14 + 14 = 28, just when the lock
 * begins. The blue one comes after the other two in the list and so lies over them. All shrink
 * together and are gone at 88, two frames before the loop.
 */
export const familyLock = locked([
  layer(person(green), { at: [136, 222], scale: visit(4, 150) }),
  layer(person(navy), { at: [304, 222], scale: visit(9, 150) }),
  layer(person(blue), { at: [220, 200], scale: visit(14, 190) }),
  lockBadge(28),
]);
/**
 * Here `turn` is a plain number, so each policy keeps its tilt while it grows and leaves. The
 * second is full at frame 24, four frames before the lock starts.
 */
export const sharingLock = locked([
  layer(policy('health'), { at: [166, 188], turn: -10, scale: visit(4, 170) }),
  layer(policy('motor'), { at: [276, 192], turn: 10, scale: visit(10, 170) }),
  lockBadge(28),
]);
/**
 * The lens is full at frame 26 but glides on until 36. Its equal places at 36 and 88 hold it still
 * while it shrinks with the rest.
 */
export const knowYourPolicyLock = locked([
  layer(policy('life'), { at: [220, 178], scale: visit(4, 200) }),
  layer(lens, {
    at: [
      [12, [296, 130]],
      [36, [300, 196]],
      [88, [300, 196]],
    ],
    scale: visit(12, 120),
  }),
  lockBadge(28),
]);

/** A loading home: the places of its cards, whose pictures light up one after another. */
const wave = (index, count) => {
  // Spreads the starts over 60 frames: wave(1, 5) begins at 16, peaks at 38 and is dim again at
  // 64. An index from 0 up to, but not including, `count` starts before 64 and is dim before 112,
  // so the keyframes stay in order and the loop closes at 30 on both ends. An index may be a
  // fraction, to fall between two others.
  const start = 4 + (index / count) * 60;
  return [
    [0, 30],
    [start, 30],
    [start + 22, 100],
    [start + 48, 30],
    [120, 30],
  ];
};
/**
 * Here x and y are the top left corner, and a radius of half the height makes the ends round: 18
 * for the usual 36.
 */
const bar = (x, y, width, height = 36) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${sky}"/>`;

/**
 * Layers without `at` stand at the origin, so their numbers are places on the whole canvas. The
 * large panel has no wave and stays steady behind the pulsing parts. The shield stands at y 420,
 * the middle of a panel from 160 to 680, and its scale is 94 at both ends so that the loop doesn't
 * jump.
 */
export const loaderTop = composition({ width: 1312, height: 680, last: 120 }, [
  layer(`${disc(56, sky, 56, 56)}${bar(144, 18, 330)}${bar(144, 70, 200, 26)}${bar(1100, 12, 212, 88)}`, {
    opacity: wave(0, 5),
  }),
  layer(`<rect x="0" y="160" width="1312" height="520" rx="56" fill="${mist}"/>`),
  layer(bar(72, 240, 560, 48) + bar(72, 320, 420), { opacity: wave(1, 5) }),
  layer(`<rect x="72" y="520" width="700" height="96" rx="40" fill="${sky}"/>`, { opacity: wave(2, 5) }),
  layer(put(0, 0, shield(), 3.4) + tick(62, white, 30), {
    at: [1050, 420],
    opacity: wave(2.5, 5),
    scale: [
      [0, 94],
      [60, 104],
      [120, 94],
    ],
  }),
]);

/**
 * The order sets the columns from left to right and when each lights up; the first three are also
 * the rows of the panel below.
 */
const tiles = ['health', 'motor', 'life', 'home'];
/**
 * The columns stand at x 152, 488, 824 and 1160, evenly about the middle at 656; a fifth would
 * fall outside the width. They light up from frames 4, 14, 24 and 34. The rows count from two, so
 * they start at 24, 34 and 44 and the light runs on downwards while the last columns still glow.
 */
export const loaderBottom = composition({ width: 1312, height: 1016, last: 120 }, [
  ...tiles.flatMap((kind, index) => [
    layer(box(304, 320, 44, mist), { at: [152 + index * 336, 160] }),
    layer(put(0, -36, badge(kind, 130)) + line('M-70 96H70', sky, 28), {
      at: [152 + index * 336, 160],
      opacity: wave(index, 6),
    }),
  ]),
  layer(`<rect x="0" y="384" width="1312" height="632" rx="56" fill="${mist}"/>`),
  ...tiles.slice(0, 3).map((kind, index) =>
    layer(put(76, 0, badge(kind, 130)) + bar(188, -48, 560) + bar(188, 14, 380, 28) + bar(1010, -34, 180, 68), {
      at: [64, 504 + index * 196],
      opacity: wave(index + 2, 6),
    }),
  ),
]);

/**
 * Equal neighbours hold a colour, and the first and last agree so that the loop has no jump. The
 * hex text is cut into pairs and divided by 255, so it needs all six digits: #FFAD0A becomes 1,
 * 0.68 and 0.04 after rounding.
 */
const glow = [
  [0, '#FBEECB'],
  [36, '#FBEECB'],
  [102, '#FFAD0A'],
  [138, '#FFAD0A'],
  [204, '#FBEECB'],
];

/** A badge that glows up and fades again; only its colour changes. */
export const exploreBadge = composition({ width: 30, height: 18, last: 204, version: '5.7.0' }, [
  shapesLayer([
    {
      ty: 'gr',
      it: [
        { ty: 'rc', s: still([30, 18]), p: still([15, 9]), r: still(9) },
        {
          ty: 'fl',
          c: track(
            glow.map(([t, hex]) => [t, [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)]),
          ),
          o: still(100),
          r: 1,
        },
        { ty: 'tr', p: still([0, 0]), o: still(100) },
      ],
    },
  ]),
  layer(
    line('M6 12V6L10 12V6M16 6H13V12H16M13 9H15.500M18 6 19.500 12 21.200 7.500 22.900 12 24.400 6', '#070C1A', 1.4),
  ),
]);

/** A family, and what covers each of them. */
export const familyPortfolio = composition({ width: 1052, height: 862, rate: 30, last: 180 }, [
  layer(disc(380, mist), { at: [526, 430] }),
  layer(shadow(400, 22, sky), { at: [526, 790] }),
  layer(person(green), { at: [310, 610], scale: 340 }),
  layer(person(navy), { at: [742, 610], scale: 340 }),
  layer(person(yellow), { at: [526, 660], scale: 260 }),
  ...['health', 'life', 'motor'].map((kind, index) => {
    // The place is found by the kind's position in the list, with the middle one 60 higher. A
    // fourth kind needs a fourth place here, or taking the pair apart throws.
    const [x, y] = [
      [250, 250],
      [526, 190],
      [802, 250],
    ][index];
    // Gives 12, 28 and 44. The last one arrives at 68, which must stay before frame 90, where all
    // begin to sink back from their float together.
    const start = 12 + index * 16;
    // Each policy rises 90, drifts 14 higher until 90, returns by 150 and sinks as it shrinks. Its
    // scale is zero from 174 on, so the jump back to the first place isn't seen. The tilts are -9,
    // 0 and 9 degrees, fanned around the middle.
    return layer(policy(kind), {
      at: [
        [start, [x, y + 90]],
        [start + 24, [x, y], 'out'],
        [90, [x, y - 14]],
        [150, [x, y]],
        [174, [x, y + 60], 'in'],
      ],
      scale: [
        [start, 0],
        [start + 22, 190, 'back'],
        [154, 190],
        [174, 0, 'in'],
      ],
      turn: (index - 1) * 9,
    });
  }),
  layer(star(34), {
    at: [900, 130],
    scale: [
      [70, 0],
      [90, 100, 'back'],
      [140, 0],
    ],
  }),
]);
