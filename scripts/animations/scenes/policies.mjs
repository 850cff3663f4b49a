/*
 * Builds the compositions around fetching, checking and collecting policies, along with those for
 * a booked call, a payment and an add button. Small factories fix the canvas for a family of
 * pictures, and rays, confetti and sparkle return layers that are placed among the others, timed
 * from a start frame. Times are plain frame numbers of the composition they end up in, so the same
 * helper runs faster or slower with its rate. Lines are drawn and wiped away by trim, where the to
 * key runs ahead and the from key follows.
 */
import {
  badge,
  blue,
  box,
  disc,
  envelope,
  folderBack,
  folderFront,
  green,
  lens,
  line,
  mist,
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
import { composition, layer, pop } from '../lottie.mjs';

/**
 * The stage pictures share one grid of 100 by 100 with its centre at 50, 50, and differ only in
 * length: at 24 frames a second, 48 frames take two seconds and 60 take two and a half.
 */
const stage = (last, layers) => composition({ width: 100, height: 100, rate: 24, last }, layers);

/** The policies of a source are being fetched. */
export const stageFetch = stage(48, [
  layer(disc(48, yellow), { at: [50, 50] }),
  layer(line('M0 -20A20 20 0 1 1 -20 0', white, 4.5), {
    at: [50, 50],
    turn: [
      [0, 0],
      [48, 360, 'even'],
    ],
  }),
]);

/** What was fetched is being read. */
export const stageAnalyse = stage(60, [
  layer(disc(48, green), { at: [50, 50] }),
  ...[35, 50, 65].map((y, index) =>
    layer(line('M0 0H44', white, 6), {
      at: [28, y],
      opacity: [
        [index * 6, 0],
        [index * 6 + 1, 100],
        [index * 6 + 45, 100],
        [index * 6 + 46, 0],
      ],
      trim: {
        to: [
          [index * 6, 0],
          [index * 6 + 18, 100],
        ],
        from: [
          [index * 6 + 26, 0],
          [index * 6 + 45, 100],
        ],
      },
    }),
  ),
]);

/** The next stage waits for its turn. */
export const stageWaiting = stage(38, [
  ...[28, 50, 72].flatMap((x, index) => [
    layer(disc(6, '#91A2C2'), { at: [x, 50] }),
    layer(disc(6, '#111621'), {
      at: [x, 50],
      opacity: [
        [index * 8, 0],
        [index * 8 + 9, 100],
        [index * 8 + 21, 0],
      ],
    }),
  ]),
]);

/**
 * Gives both portfolio buttons the same 200 by 200 canvas and 30 frames, 1.2 seconds at 25 a
 * second. The rays rely on its centre at 100, 100.
 */
const button = (layers) => composition({ width: 200, height: 200, rate: 25, last: 30 }, layers);
/**
 * Eight strokes, 45 degrees apart, that shoot outwards: the path begins 66 from the centre and
 * ends at 88, to draws it within 6 frames, and from wipes it in the same direction between frames
 * 3 and 10. A burst lasts 10 frames, so with a length of 30 the start can be 20 at most; the
 * buttons use 12 and 17.
 */
const rays = (start) =>
  Array.from({ length: 8 }, (_, index) =>
    layer(line('M0 -66V-88', '#92FCD0', 9), {
      at: [100, 100],
      turn: index * 45,
      opacity: [
        [start, 0],
        [start + 1, 100],
        [start + 9, 100],
        [start + 10, 0],
      ],
      trim: {
        to: [
          [start, 0],
          [start + 6, 100],
        ],
        from: [
          [start + 3, 0],
          [start + 10, 100],
        ],
      },
    }),
  );

/** A plus turns into a tick, on the button that adds a policy. */
export const portfolioAdd = button([
  layer(line('M0 -40V40M-40 0H40', white, 14), {
    at: [100, 100],
    scale: [
      [0, 100],
      [9, 0, 'in'],
      [25, 0],
      [30, 100],
    ],
    turn: [
      [0, 0],
      [9, 90, 'in'],
      [10, 0],
    ],
  }),
  layer(tick(44, white, 14), {
    at: [100, 100],
    opacity: [
      [7, 0],
      [8, 100],
      [24, 100],
      [27, 0],
    ],
    trim: {
      to: [
        [8, 0],
        [16, 100],
      ],
    },
  }),
  ...rays(12),
]);

/** An arrow drops into its box, and the next one follows. */
export const portfolioArchive = button([
  layer(line('M-46 -20V38a10 10 0 0 0 10 10H36a10 10 0 0 0 10-10V-20M-56 -44H56V-22H-56Z', white, 12), {
    at: [100, 108],
  }),
  layer(line('M0 -18V18M-14 5 0 19 14 5', white, 11), {
    at: [
      [0, [100, 124]],
      [11, [100, 152], 'in'],
      [12, [100, 34]],
      [24, [100, 124], 'back'],
    ],
    opacity: [
      [0, 100],
      [6, 100],
      [11, 0],
      [12, 0],
      [17, 100],
    ],
  }),
  ...rays(17),
]);

/**
 * Pieces fly from the centre to a ring in 18 frames, then sink until end. They grow during the
 * first 8 frames and shrink during the last 14, so end has to be more than 22 frames after start
 * or the scale keys would run out of order. For the call with 8 and 66 those keys fall on 8, 16,
 * 52 and 66.
 */
const confetti = (count, [cx, cy], reach, start, end, size = 1) =>
  Array.from({ length: count }, (_, index) => {
    // Spreads the pieces evenly over the circle, about 26 degrees apart for 14 of them. The added
    // 0.2 radians turns the whole ring, so that the first piece does not fly exactly sideways.
    const angle = (index / count) * 2 * Math.PI + 0.2;
    // Every second piece stops at 82 percent of the way, which gives two rings: with a reach of
    // 480 they lie at 480 and about 394.
    const far = reach * (index % 2 ? 0.82 : 1);
    // Since y grows downwards, the first of the 14 pieces around 540, 540 goes right and a little
    // down, to about 1010, 635.
    const to = [cx + Math.cos(angle) * far, cy + Math.sin(angle) * far];
    // The colours repeat after four pieces and the stars after three, so a pairing of shape and
    // colour comes back only after twelve.
    const fill = [yellow, blue, red, green][index % 4];
    // Layer scales are percentages: a size of 1.5 becomes 150 and 0.28 becomes 28. The size does
    // not change the reach or the fall of 40, which are in units of the composition.
    const grown = size * 100;
    // Indexes divisible by three become stars and the others discs, which makes 5 stars among 14
    // pieces and 4 among 10.
    return layer(index % 3 ? disc(14, fill) : star(30, fill), {
      at: [
        [start, [cx, cy]],
        [start + 18, to, 'out'],
        [end, [to[0], to[1] + 40], 'in'],
      ],
      scale: [
        [start, 0],
        [start + 8, grown],
        [end - 14, grown],
        [end, 0, 'in'],
      ],
    });
  });

/** All policies are checked: the shield closes, and there is a party. */
export const verified = composition({ width: 1080, height: 1080, rate: 29.97, last: 80 }, [
  layer(disc(350, mist), {
    at: [540, 540],
    scale: [
      [0, 100],
      [8, 92],
      [20, 108, 'out'],
      [40, 100],
    ],
  }),
  ...confetti(14, [540, 540], 480, 8, 66, 1.5),
  layer(shield(), {
    at: [540, 540],
    scale: [
      [0, 480],
      [8, 430],
      [20, 520, 'out'],
      [34, 480],
    ],
  }),
  layer(tick(100, white, 44), {
    at: [540, 540],
    opacity: [
      [9, 0],
      [10, 100],
      [72, 100],
      [79, 0],
    ],
    trim: {
      to: [
        [10, 0],
        [24, 100],
      ],
      from: [
        [70, 0],
        [79, 100],
      ],
    },
  }),
]);

/** Mail after mail is looked through; what is found goes into the portfolio. */
export const gmailSync = composition({ width: 1440, height: 1440, rate: 30, last: 450 }, [
  layer(disc(640, mist), { at: [720, 720] }),
  layer(shadow(420, 30, sky), { at: [720, 1262] }),
  layer(folderBack, { at: [720, 1060], scale: 330 }),
  ...['health', 'motor', 'life'].flatMap((kind, index) => {
    // Each mail has a slot of 150 frames, and three slots fill the 450 of the composition. The
    // policy is listed before the envelope, so it grows from behind it at 66, and after the back
    // of the folder but before its front, so it sinks in between. It is gone at 116, and the
    // folder swells at 117 of the same slot: a change to one of these times needs the other.
    const start = index * 150;
    return [
      layer(policy(kind), {
        from: start + 66,
        until: start + 116,
        at: [
          [start + 66, [720, 470]],
          [start + 100, [720, 820]],
          [start + 116, [720, 1080], 'in'],
        ],
        scale: [
          [start + 66, 0],
          [start + 82, 340, 'back'],
          [start + 100, 300],
        ],
      }),
      layer(envelope, {
        from: start,
        until: start + 150,
        at: [
          [start, [-260, 450]],
          [start + 26, [720, 450], 'out'],
          [start + 118, [720, 450]],
          [start + 148, [1720, 450], 'in'],
        ],
        scale: [
          [start + 62, 420],
          [start + 70, 450, 'out'],
          [start + 88, 420],
        ],
      }),
      layer(lens, {
        from: start + 18,
        until: start + 84,
        at: [
          [start + 26, [560, 380]],
          [start + 42, [860, 420]],
          [start + 62, [640, 520]],
        ],
        scale: [
          [start + 18, 0],
          [start + 30, 400, 'back'],
          [start + 66, 400],
          [start + 80, 0, 'in'],
        ],
      }),
    ];
  }),
  layer(folderFront + put(0, 14, shield(white), 0.44) + put(0, 14, tick(10, blue, 5)), {
    at: [720, 1060],
    scale: [
      [0, 330],
      ...[0, 1, 2].flatMap((index) => [
        [index * 150 + 110, 330],
        [index * 150 + 117, 346, 'out'],
        [index * 150 + 130, 330],
      ]),
    ],
  }),
]);

/**
 * A star pops up in 20 frames, dwindles to 60 percent and is gone after 100. The latest start in
 * use is 60, so the last one ends at 160, ahead of the final frame 180.
 */
const sparkle = (x, y, size, start) =>
  layer(star(size), {
    at: [x, y],
    scale: [
      [start, 0],
      [start + 20, 100, 'back'],
      [start + 70, 60],
      [start + 100, 0, 'in'],
    ],
  });

/** A call is booked: a tick in a ring, among stars. */
export const booked = composition({ width: 144, height: 144, last: 180, version: '5.8.1' }, [
  layer(disc(54, '#E4F6EF'), {
    at: [72, 72],
    scale: [
      [0, 90],
      [40, 108],
      [180, 90],
    ],
  }),
  layer(disc(42, green), {
    at: [72, 72],
    scale: [
      [0, 100],
      [10, 90],
      [34, 106, 'out'],
      [54, 100],
    ],
  }),
  layer(tick(18, white, 8), {
    at: [72, 72],
    opacity: [
      [11, 0],
      [12, 100],
      [168, 100],
      [179, 0],
    ],
    trim: {
      to: [
        [12, 0],
        [42, 100],
      ],
    },
  }),
  ...[
    [18, 34, 9, 30],
    [124, 28, 11, 40],
    [132, 92, 7, 52],
    [14, 98, 7, 46],
    [44, 132, 8, 60],
    [104, 134, 6, 36],
  ].map(([x, y, size, start]) => sparkle(x, y, size, start)),
]);

/** The recharge went through. Plays once and holds. */
export const paid = composition({ width: 200, height: 200, rate: 24, last: 48, version: '5.5.7' }, [
  layer(disc(66, '#DDEEE3'), { at: [100, 100], scale: pop(2, 14) }),
  layer(disc(50, green), { at: [100, 100], scale: pop(0, 12) }),
  layer(tick(21, white, 10), {
    at: [100, 100],
    opacity: [
      [9, 0],
      [10, 100],
    ],
    trim: {
      to: [
        [10, 0],
        [20, 100],
      ],
    },
  }),
  ...confetti(10, [100, 100], 88, 12, 46, 0.28),
]);

/**
 * A white card with a dashed outline, drawn through the extra attributes that box takes, with the
 * badge a little above the middle and a short line below it as a title.
 */
const gap = (kind) =>
  `${box(78, 98, 10, white, `stroke="${sky}" stroke-width="4" stroke-dasharray="8 10"`)}${put(0, -8, badge(kind, 40))}${line('M-18 28H18', sky, 6)}`;

/** An empty folder, and the places that wait for policies. */
export const emptyPortfolio = composition({ width: 1080, height: 670, rate: 29.97, last: 180 }, [
  layer(shadow(330, 20, sky), { at: [540, 620] }),
  layer(folderBack, { at: [540, 450], scale: 280 }),
  ...['health', 'motor', 'life'].map((kind, index) => {
    // The cards stand at 300, 540 and 780, evenly around the middle of the 1080 wide picture, and
    // the turn below fans them out by -8, 0 and 8 degrees.
    const at = [300 + index * 240, 210];
    // The cards bob one after another, 20 frames apart. One bob takes 130 frames and ends at the
    // height where it began, so the third is at rest by 170, before the picture ends at 180.
    const start = index * 20;
    return layer(gap(kind), {
      at: [
        [start, [at[0], at[1] + 14]],
        [start + 60, [at[0], at[1] - 18]],
        [start + 130, [at[0], at[1] + 14]],
      ],
      scale: 220,
      turn: (index - 1) * 8,
    });
  }),
  layer(folderFront, { at: [540, 450], scale: 280 }),
  layer(disc(22, white) + line('M0 -10V10M-10 0H10', blue, 6), {
    at: [540, 486],
    scale: [
      [0, 240],
      [40, 280],
      [90, 240],
      [130, 280],
      [180, 240],
    ],
  }),
]);

/** The plus of the small round add button turns now and then. */
export const addTurn = composition({ width: 40, height: 40, last: 180 }, [
  layer(line('M0 -13V13M-13 0H13', white, 5), {
    at: [20, 20],
    turn: [
      [60, 0],
      [110, 180],
    ],
    scale: [
      [60, 100],
      [84, 84],
      [110, 100],
    ],
  }),
]);
