/*
 * Builds three compositions for signing up: a tick with sparks, a consent page that a hand fills
 * in, and a question whose answers are tapped. The hand is a layer of its own with fixed keys and
 * nothing links it to what it touches, so its stops, the pressed scales and the colours that
 * follow are matched by frame number alone. Moving one tap means moving all of them. What was
 * filled in fades or shrinks away near the end, so the picture returns to its opening state.
 */
import {
  badge,
  blue,
  box,
  disc,
  green,
  hand,
  line,
  mist,
  navy,
  put,
  red,
  shadow,
  sky,
  star,
  tick,
  white,
  yellow,
} from '../drawings.mjs';
import { composition, layer } from '../lottie.mjs';

/**
 * The length of this list is the number of sparks, and the division by 10 below has to match it
 * for an even circle. The layers are listed before the green disc, so the sparks come out from
 * behind it.
 */
const sparks = [yellow, blue, red, green, yellow, blue, green, red, yellow, blue].map((fill, index) => {
  // Steps of 36 degrees, turned by 0.3 radians so that no spark flies exactly sideways.
  const angle = (index / 10) * 2 * Math.PI + 0.3;
  // Alternating distances keep the sparks from forming a plain ring.
  const reach = index % 2 ? 92 : 112;
  // Wider than high, to suit a picture of 375 by 207: the farthest sparks get up to about 146
  // sideways but only 87 up or down, and the later fall of 8 still keeps their centres inside. The
  // first one lands near 327, 129.
  const to = [187.5 + Math.cos(angle) * reach * 1.3, 103 + Math.sin(angle) * reach * 0.78];
  // Sparks 0, 3, 6 and 9 are stars. All have shrunk to nothing at 104, before the end at 120.
  return layer(index % 3 ? disc(5, fill) : star(10, fill), {
    at: [
      [16, [187.5, 103]],
      [64, to, 'out'],
      [104, [to[0], to[1] + 8], 'in'],
    ],
    scale: [
      [16, 0],
      [34, 100],
      [76, 100],
      [104, 0, 'in'],
    ],
  });
});

/** A tick is drawn, and sparks fly from it. */
export const success = composition({ width: 375, height: 207, last: 120 }, [
  layer(disc(62, '#E4F6EF'), {
    at: [187.5, 103],
    scale: [
      [0, 100],
      [14, 92],
      [34, 132, 'out'],
      [70, 122],
      [120, 100],
    ],
  }),
  ...sparks,
  layer(disc(50, green), {
    at: [187.5, 103],
    scale: [
      [0, 100],
      [12, 90],
      [30, 110, 'out'],
      [48, 100],
      [120, 100],
    ],
  }),
  layer(tick(22, white, 10), {
    at: [187.5, 103],
    trim: {
      from: [
        [100, 0],
        [119, 100],
      ],
      to: [
        [8, 0],
        [34, 100, 'out'],
      ],
    },
    opacity: [
      [7, 0],
      [9, 100],
      [117, 100],
      [119, 0],
    ],
  }),
]);

/**
 * Two lines of text, the second 60 percent as long and 18 lower. Starting 9 above y centres the
 * pair on the checkbox, which is placed at the same y. It returns a list because the caller
 * spreads it.
 */
const consentRow = (y, width) => [layer(line(`M0 0H${width}M0 18H${width * 0.6}`, sky, 7), { at: [118, y - 9] })];
/**
 * Scale keys for something being tapped: it rests, dips to 88 percent within 8 frames and springs
 * back by 24. The start has to be above 0, or two keys would share the first frame. With 84 the
 * dip is deepest at 92, just after the hand is down at 90.
 */
const pressed = (start, size = 100) => [
  [0, size],
  [start, size],
  [start + 8, size * 0.88],
  [start + 24, size, 'back'],
];

/** On the consent page a hand ticks the box that lets the mails be read, and goes on. */
export const gmailPermission = composition({ width: 375, height: 340, last: 300 }, [
  layer(box(286, 300, 20, white, `stroke="${sky}" stroke-width="4"`), { at: [187.5, 168] }),
  layer(box(58, 42, 7, white, `stroke="${sky}" stroke-width="4"`) + line('M-27 -16 0 5 27 -16', red, 7), {
    at: [187.5, 58],
  }),
  layer(line('M-62 0H62', navy, 9), { at: [187.5, 102] }),
  layer(box(250, 58, 12, mist), {
    at: [187.5, 192],
    opacity: [
      [92, 0],
      [110, 100],
      [262, 100],
      [284, 0],
    ],
  }),
  ...consentRow(142, 150),
  ...consentRow(192, 168),
  layer(box(28, 28, 7, green) + tick(7, white, 5), { at: [86, 142] }),
  layer(box(26, 26, 6, white, `stroke="${blue}" stroke-width="4"`), { at: [86, 192], scale: pressed(84) }),
  layer(box(30, 30, 7, blue), {
    at: [86, 192],
    scale: [
      [90, 0],
      [108, 100, 'back'],
      [262, 100],
      [280, 0, 'in'],
    ],
  }),
  layer(tick(7.5, white, 5), {
    at: [86, 192],
    opacity: [
      [99, 0],
      [101, 100],
      [262, 100],
      [272, 0],
    ],
    trim: {
      to: [
        [100, 0],
        [122, 100],
      ],
    },
  }),
  layer(box(250, 48, 24, sky), { at: [187.5, 264] }),
  layer(box(250, 48, 24, blue), {
    at: [187.5, 264],
    scale: pressed(188),
    opacity: [
      [110, 0],
      [130, 100],
      [262, 100],
      [280, 0],
    ],
  }),
  layer(line('M-32 0H32', white, 9), { at: [187.5, 264] }),
  layer(hand, {
    at: [
      [0, [330, 356]],
      [30, [330, 356]],
      [80, [92, 198], 'inOut', 26],
      [90, [90, 194]],
      [130, [92, 200]],
      [184, [214, 268], 'inOut', -16],
      [194, [212, 264]],
      [226, [216, 272]],
      [276, [330, 356]],
    ],
    scale: [
      [0, 62],
      [80, 62],
      [90, 56],
      [104, 62],
      [184, 62],
      [194, 56],
      [208, 62],
    ],
    turn: -22,
  }),
]);

/**
 * The position in this list sets the place of a tile from left to right and is the key into
 * chosen.
 */
const chips = ['health', 'motor', 'life', 'home'];
/**
 * Frame at which the tile with that index is tapped; 1 has no entry, so motor stays unpicked. The
 * hand arrives two frames earlier, at 72, 136 and 198, and the green bar grows six frames later,
 * from 80, 144 and 206. These keys are written out below and do not follow a change made here.
 */
const chosen = { 0: 74, 2: 138, 3: 200 };

/** A hand answers a question: it picks what is insured, and each answer fills the bar above. */
export const questionStarter = composition({ width: 500, height: 260, last: 360 }, [
  layer(shadow(200, 10), { at: [250, 240] }),
  layer(box(424, 196, 20, white, `stroke="${sky}" stroke-width="4"`), { at: [250, 128] }),
  layer(line('M0 0H352', mist, 12), { at: [74, 62] }),
  layer(line('M0 0H352', green, 12), {
    at: [74, 62],
    opacity: [
      [80, 0],
      [82, 100],
      [330, 100],
      [344, 0],
    ],
    trim: {
      to: [
        [80, 0],
        [112, 34],
        [144, 34],
        [176, 67],
        [206, 67],
        [238, 100],
        [350, 100],
      ],
    },
  }),
  layer(line('M0 0H150', navy, 10), { at: [74, 94] }),
  ...chips.flatMap((kind, index) => {
    // Tiles at 110, 203.4, 296.8 and 390.2, which centres the row on the card around 250.
    const at = [110 + index * 93.4, 160];
    // Undefined for a tile that is not tapped. The checks below test for truth, so a start of 0
    // would count as not tapped too.
    const start = chosen[index];
    // Badge and title line belong to the same drawing as the tile, so they dip with it under the
    // finger.
    const tile = layer(
      box(76, 82, 14, white, `stroke="${sky}" stroke-width="4"`) +
        put(0, -9, badge(kind, 44)) +
        line('M-16 27H16', sky, 7),
      {
        at,
        scale: start ? pressed(start) : 100,
      },
    );
    // Without a start the times below would not be numbers, so an unpicked tile returns here
    // without a mark.
    if (!start) return [tile];
    // The mark opens while the tile springs back. The marks leave one after another, the first
    // from 322 to 340 and the last from 334 to 352, all before the end at 360.
    const shown = [
      [start + 6, 0],
      [start + 26, 100, 'back'],
      [322 + index * 4, 100],
      [340 + index * 4, 0, 'in'],
    ];
    // The mark is a layer of its own, after the tile, so it lies over the upper right corner and
    // does not shrink with the tap.
    return [tile, layer(disc(14, blue) + tick(6, white, 5), { at: [at[0] + 34, at[1] - 36], scale: shown })];
  }),
  layer(hand, {
    at: [
      [0, [530, 190]],
      [20, [530, 190]],
      [72, [118, 178], 'inOut', 34],
      [82, [116, 172]],
      [100, [120, 182]],
      [136, [304, 178], 'inOut', 14],
      [146, [302, 172]],
      [164, [306, 182]],
      [198, [398, 178], 'inOut', 10],
      [208, [396, 172]],
      [226, [400, 182]],
      [290, [530, 190]],
      [360, [530, 190]],
    ],
    // Its arm lies towards the right, where it comes from: below, the picture would cut it off.
    turn: [
      [30, -50],
      [72, -64],
      [164, -58],
      [226, -54],
      [290, -50],
    ],
    scale: 58,
  }),
]);
