/*
 * Builds four compositions in which pages leave a source on the left and fly into a folder on the
 * right. folder returns its layers with the flights between back and front, which is why a page
 * seems to sink in. The flights are listed before the source's own drawing, so a page appears from
 * behind it, while a standing page shrinks away around the frame in which its flight starts. The
 * arrival given to folder is not worked out from the flight: here it is the flight's start plus
 * 54, four frames before the page is gone, so a flight from 50 goes with an arrival at 104.
 */
import {
  blue,
  box,
  disc,
  folderBack,
  folderFront,
  green,
  lens,
  line,
  mist,
  navy,
  pdf,
  phone,
  policy,
  put,
  red,
  shadow,
  shield,
  sky,
  star,
  tick,
  white,
} from '../drawings.mjs';
import { composition, layer } from '../lottie.mjs';

/**
 * Spread into the four compositions, which add only their length. The fixed places in folder and
 * flight, around 392 across, are meant for this canvas, so a new width or height needs new places
 * there as well.
 */
const size = { width: 500, height: 206 };

/** The portfolio on the right that every source fills; it takes in what arrives at the given frames. */
const folder = (arrivals, inside = []) => {
  // Three keys for each arrival: the folder is at rest, swells to 106 percent after 8 frames and
  // is back after 22. An arrival at 104 gives 104, 112 and 126, with the page gone at 108. Give
  // the arrivals in rising order and more than 22 frames apart, or the keys of two nods would mix;
  // the closest ones in use are 40 apart.
  const nod = arrivals.flatMap((t) => [
    [t, 100],
    [t + 8, 106, 'out'],
    [t + 22, 100],
  ]);
  // The opening key holds the folder at full size until the first nod. Keys at frame 0 or before
  // are dropped so that none shares its frame: an arrival at 0 leaves 0, 8 and 22. Back and front
  // are given this same list, so they swell together and stay in line; with different keys the
  // folder would come apart.
  const scale = [[0, 100], ...nod.filter(([t]) => t > 0)];
  return [
    layer(shadow(100), { at: [392, 178] }),
    layer(folderBack, { at: [392, 116], scale }),
    ...inside,
    layer(folderFront + put(0, 14, shield(white), 0.44) + put(0, 14, tick(10, blue, 5)), { at: [392, 116], scale }),
  ];
};

/** A page that leaves its source, flies over in an arc and sinks into the folder. */
const flight = (art, start, from, length = 44) =>
  layer(art, {
    from: start,
    until: start + length + 14,
    at: [
      [start, from],
      [start + length, [392, 62], 'inOut', -38],
      [start + length + 14, [392, 124], 'in'],
    ],
    scale: [
      [start, 0],
      [start + 12, 62, 'out'],
      [start + length, 74],
    ],
    turn: [
      [start, -14],
      [start + length, 0],
    ],
  });

/** A mail is looked through, a policy is found in it, and flies into the folder. */
export const gmailSource = composition({ ...size, last: 240 }, [
  layer(shadow(96), { at: [120, 180] }),
  ...folder([104, 166], [flight(policy('health'), 50, [120, 96]), flight(policy('motor'), 112, [120, 96])]),
  layer(
    box(176, 120, 14, white, `stroke="${sky}" stroke-width="4"`) +
      put(0, 0, `<path d="M-86 -46 0 18 86 -46" fill="none" stroke="${red}" stroke-width="12"/>`),
    {
      at: [120, 112],
      scale: [
        [0, 100],
        [44, 100],
        [52, 105, 'out'],
        [66, 100],
        [106, 100],
        [114, 105, 'out'],
        [128, 100],
      ],
    },
  ),
  layer(lens, {
    at: [
      [0, [70, 116]],
      [24, [120, 92]],
      [48, [166, 126]],
      [84, [84, 132]],
      [110, [160, 104]],
      [170, [120, 132]],
      [240, [70, 116]],
    ],
    scale: 74,
  }),
  layer(star(13), {
    at: [222, 46],
    scale: [
      [44, 0],
      [58, 100, 'back'],
      [84, 0],
      [106, 0],
      [120, 100, 'back'],
      [146, 0],
    ],
  }),
]);

/** A document is opened on the phone, read line by line, and filed. */
export const pdfSource = composition({ ...size, last: 360 }, [
  layer(shadow(80), { at: [120, 184] }),
  ...folder([168, 262], [flight(pdf, 114, [120, 92]), flight(pdf, 208, [120, 92])]),
  layer(phone(116, 176, mist), { at: [120, 94] }),
  layer(pdf, {
    at: [120, 92],
    scale: [
      [0, 84],
      [104, 84],
      [114, 0, 'in'],
      [122, 0],
      [142, 84, 'back'],
      [198, 84],
      [208, 0, 'in'],
      [232, 0],
      [254, 84, 'back'],
    ],
  }),
  layer(line('M-46 0H46', blue, 5), {
    at: [
      [0, [120, 34]],
      [44, [120, 150]],
      [88, [120, 34]],
      [146, [120, 34]],
      [192, [120, 150]],
      [206, [120, 34]],
    ],
    opacity: [
      [0, 0],
      [8, 100],
      [84, 100],
      [94, 0],
      [144, 0],
      [152, 100],
      [186, 100],
      [196, 0],
    ],
  }),
  layer(disc(24, green) + tick(10), {
    at: [470, 52],
    scale: [
      [268, 0],
      [288, 100, 'back'],
      [336, 100],
      [352, 0, 'in'],
    ],
  }),
]);

/**
 * Four corner brackets with arms of 16, around a field of 120 by 128. They are one path around the
 * origin, so a single scale draws them in together: from 128 to 102 percent the half width goes
 * from about 77 to 61. They have closed in by 70 and again by 226, before the white flash that
 * starts at 96 and 240, and open again after it.
 */
const corners = line('M-60 -48V-64H-44M44 -64H60V-48M60 48V64H44M-44 64H-60V48', blue, 7);

/** A paper copy is framed by the camera, photographed and filed. */
export const physicalCopySource = composition({ ...size, last: 420 }, [
  layer(shadow(92), { at: [120, 184] }),
  ...folder([198, 336], [flight(policy('life'), 144, [120, 100]), flight(policy('home'), 282, [120, 100])]),
  layer(policy('life'), {
    at: [120, 100],
    scale: [
      [0, 108],
      [134, 108],
      [144, 0, 'in'],
      [304, 0],
      [326, 108, 'back'],
    ],
    turn: [
      [0, -5],
      [70, 0],
      [200, 0],
      [202, -5],
    ],
  }),
  layer(policy('home'), {
    at: [120, 100],
    scale: [
      [166, 0],
      [188, 108, 'back'],
      [272, 108],
      [282, 0, 'in'],
    ],
    turn: [
      [176, 6],
      [226, 0],
    ],
  }),
  layer(corners, {
    at: [120, 100],
    scale: [
      [0, 128],
      [24, 128],
      [70, 102],
      [120, 102],
      [146, 128],
      [190, 128],
      [226, 102],
      [262, 102],
      [286, 128],
    ],
  }),
  layer(box(118, 136, 8, white), {
    at: [120, 100],
    opacity: [
      [96, 0],
      [102, 90, 'out'],
      [122, 0],
      [240, 0],
      [246, 90, 'out'],
      [266, 0],
    ],
  }),
  layer(box(64, 44, 10, navy) + box(24, 12, 5, navy, 'transform="translate(0 -24)"') + disc(13, sky) + disc(7, blue), {
    at: [222, 160],
    scale: [
      [0, 100],
      [92, 100],
      [99, 84],
      [112, 100, 'back'],
      [236, 100],
      [243, 84],
      [256, 100, 'back'],
    ],
  }),
]);

/** Policies from everywhere come together in one place. */
export const defaultSource = composition({ ...size, last: 261 }, [
  layer(shadow(90), { at: [112, 184] }),
  ...folder(
    [72, 112, 152],
    [
      flight(policy('motor'), 18, [60, 76]),
      flight(policy('health'), 58, [120, 112]),
      flight(policy('life'), 98, [172, 70]),
    ],
  ),
  ...[
    ['motor', [60, 84], -10, 18],
    ['health', [118, 118], 3, 58],
    ['life', [176, 78], 10, 98],
  ].map(([kind, at, turn, leaves]) =>
    layer(policy(kind), {
      at,
      turn,
      scale: [
        [0, 78],
        [leaves - 6, 78],
        [leaves + 6, 0, 'in'],
        [164 + leaves / 2, 0],
        [188 + leaves / 2, 78, 'back'],
      ],
    }),
  ),
  layer(disc(24, green) + tick(10), {
    at: [470, 52],
    scale: [
      [154, 0],
      [176, 100, 'back'],
      [228, 100],
      [244, 0, 'in'],
    ],
  }),
]);
