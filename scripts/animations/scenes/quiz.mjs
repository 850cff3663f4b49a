/*
 * Builds the burst shown with a quiz answer and four number signs that change to a pause sign and
 * back. The burst is computed from the index of each streamer, while the number signs come from
 * one function that is given a path. There the pause sign is a child of the number, 30 units to
 * its right, so a single move from 12 to -18 takes the number out of its 24 wide frame and brings
 * the pause sign to 12.
 */
import { line, star, white, yellow } from '../drawings.mjs';
import { composition, frame, layer } from '../lottie.mjs';

const [teal, pink, orange] = ['#92FCD0', '#F7AFBC', '#FF8718'];

/** Streamers burst out as an answer is revealed, and are gone before the end. */
export const reveal = composition({ width: 1080, height: 1000, last: 180, version: '5.6.10' }, [
  ...Array.from({ length: 14 }, (_, index) => {
    // Seven start times, 3 frames apart from 10 to 28. Streamers 0 and 7 share one and lie half a
    // turn apart, so opposite ones leave together.
    const start = 10 + (index % 7) * 3;
    // The wipe below stops at 84 percent, so this fade has to take away the rest. The latest
    // streamer is gone at frame 110.
    const shown = [
      [start, 0],
      [start + 10, 100],
      [start + 50, 100],
      [start + 82, 0],
    ];
    // Both curls begin 50 or 60 units from the origin, which leaves the middle of the burst open.
    const curl = index % 2 ? 'M60 0C140 -40 170 50 250 6S380 -30 430 14' : 'M50 0C120 44 200 -46 280 0S370 30 400 -8';
    return layer(line(curl, index % 3 === 2 ? pink : teal, 16), {
      at: [540, 520],
      turn: index * (360 / 14),
      opacity: shown,
      trim: {
        to: [
          [start, 0],
          [start + 34, 100, 'out'],
        ],
        from: [
          [start + 20, 0],
          [start + 80, 84],
        ],
      },
    });
  }),
  ...[
    [-300, -230],
    [280, -290],
    [350, 170],
    [-330, 220],
  ].map(([x, y], index) =>
    layer(index % 2 ? star(38, yellow) : `<path d="M0 -34 30 20H-30Z" fill="${orange}"/>`, {
      at: [
        [14, [540, 520]],
        [60, [540 + x, 520 + y], 'out'],
        [116, [540 + x, 570 + y]],
      ],
      turn: [
        [14, 0],
        [116, 300 + index * 40, 'out'],
      ],
      opacity: [
        [14, 0],
        [24, 100],
        [80, 100],
        [114, 0],
      ],
    }),
  ),
]);

/**
 * Stroke paths around their own origin, about 14 high, because digit places that origin at the
 * centre of its frame.
 */
const digits = {
  1: 'M-3 -4 1 -7V7',
  2: 'M-4 -3.500a4 4 0 0 1 8 0C4 0-2 2.500-4 7H4.500',
  3: 'M-4 -7H4L0 -2c6 0 6 9 0 9-2.500 0-4-1-4.500-3',
  4: 'M2.500 7V-7L-5 3H5.500',
};

/** The number of the quiz, which gives way to the pause sign now and then. */
const digit = (d) =>
  composition({ width: 31, height: 31, last: 216 }, [
    frame(
      24,
      24,
      [
        layer(
          line(d, white, 2.6),
          {
            at: [
              [48, [12, 12]],
              [108, [-18, 12], 'rush'],
              [156, [-18, 12]],
              [216, [12, 12], 'rush'],
            ],
          },
          [
            layer(
              `<rect x="-4.500" y="-6" width="3" height="12" fill="${white}"/><rect x="1.500" y="-6" width="3" height="12" fill="${white}"/>`,
              { at: [30, 0] },
            ),
          ],
        ),
      ],
      { at: [3.5, 3.5] },
    ),
  ]);

export const digit1 = digit(digits[1]);
export const digit2 = digit(digits[2]);
export const digit3 = digit(digits[3]);
export const digit4 = digit(digits[4]);
