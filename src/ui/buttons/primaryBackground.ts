import type { AnimationData } from '@/platform/Animation';

const WIDTH = 414;
const FACE_HEIGHT = 56;
/** The dark edge that shows under the face. */
const EDGE = 6;
const RADIUS = 16;
const LAST_FRAME = 300;

type Rgb = readonly [red: number, green: number, blue: number];

const still = (k: unknown) => ({ a: 0, k });
const rgb = (color: Rgb) => color.map((part) => part / 255);

/** A value that rests, changes, rests and changes back within one cycle. */
const toAndFro = (rest: number[], other: number[]) => {
  const easing = { o: { x: 0.65, y: 0 }, i: { x: 0.35, y: 0 } };
  return {
    a: 1,
    k: [
      { t: 0, s: rest, ...easing },
      { t: 60, s: rest, ...easing },
      { t: 150, s: other, ...easing },
      { t: 210, s: other, ...easing },
      { t: LAST_FRAME, s: rest },
    ],
  };
};

const place = (changes = {}) => ({
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
  ...changes,
});

const rectangle = (width: number, height: number, x: number, y: number, radius: number) => ({
  ty: 'rc',
  d: 1,
  s: still([width, height]),
  p: still([x, y]),
  r: still(radius),
});

const downwards = (colors: object, from: number, to: number) => ({
  ty: 'gf',
  o: still(100),
  r: 1,
  t: 1,
  s: still([0, from]),
  e: still([0, to]),
  g: { p: 2, k: colors },
});

const group = (...it: object[]) => ({ ty: 'gr', it });

const layer = (ind: number, shapes: object[], more = {}) => ({
  ddd: 0,
  ind,
  ty: 4,
  sr: 1,
  ks: { o: still(100), r: still(0), p: still([0, 0, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]) },
  ao: 0,
  shapes,
  ip: 0,
  op: LAST_FRAME + 1,
  st: 0,
  bm: 0,
  ...more,
});

/** The outline of the face: a rounded rectangle, clockwise from the top edge. */
const faceOutline = () => {
  const [right, bottom] = [WIDTH, FACE_HEIGHT];
  // How far a curve's handle reaches to draw a quarter of a circle.
  const reach = RADIUS * 0.5523;
  // A new list for each player, as players change their source.
  const none = () => [0, 0];
  return {
    c: true,
    v: [
      [RADIUS, 0],
      [right - RADIUS, 0],
      [right, RADIUS],
      [right, bottom - RADIUS],
      [right - RADIUS, bottom],
      [RADIUS, bottom],
      [0, bottom - RADIUS],
      [0, RADIUS],
    ],
    o: [none(), [reach, 0], none(), [0, reach], none(), [-reach, 0], none(), [0, -reach]],
    i: [[-reach, 0], none(), [0, -reach], none(), [reach, 0], none(), [0, reach], none()],
  };
};

type Colors = {
  /** The face from top to bottom, at rest and at its darkest. */
  rest: readonly [Rgb, Rgb];
  dark: readonly [Rgb, Rgb];
  edge: Rgb;
  shine: number;
};

const stops = ([top, bottom]: readonly [Rgb, Rgb]) => [0, ...rgb(top), 1, ...rgb(bottom)];

/** A raised button face whose colours breathe while a tilted stripe of light crosses it and comes back. */
const background = ({ rest, dark, edge, shine }: Colors): AnimationData => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: LAST_FRAME,
  w: WIDTH,
  h: FACE_HEIGHT + EDGE,
  assets: [],
  layers: [
    layer(
      1,
      [
        group(
          rectangle(52, 107, 0, 0, 0),
          downwards(
            still(
              stops([
                [255, 255, 255],
                [62, 159, 255],
              ]),
            ),
            -53.5,
            53.5,
          ),
          place({ p: toAndFro([-47.66, 27.5], [452.34, 27.5]), r: still(30), o: still(shine) }),
        ),
      ],
      {
        hasMask: true,
        masksProperties: [{ inv: false, mode: 'a', pt: still(faceOutline()), o: still(100), x: still(0) }],
      },
    ),
    layer(2, [
      group(
        rectangle(WIDTH, FACE_HEIGHT, WIDTH / 2, FACE_HEIGHT / 2, RADIUS),
        downwards(toAndFro(stops(rest), stops(dark)), 0, FACE_HEIGHT),
        place(),
      ),
    ]),
    layer(3, [
      group(
        rectangle(WIDTH, FACE_HEIGHT, WIDTH / 2, FACE_HEIGHT / 2 + EDGE, RADIUS),
        { ty: 'fl', c: still([...rgb(edge), 1]), o: still(100), r: 1 },
        place(),
      ),
    ]),
  ],
});

export const blueBackground = background({
  rest: [
    [0x5d, 0x93, 0xff],
    [0x25, 0x6e, 0xff],
  ],
  dark: [
    [0x01, 0x56, 0xff],
    [0x00, 0x3f, 0xbd],
  ],
  edge: [0, 0, 0],
  shine: 20,
});

export const darkBackground = background({
  rest: [
    [0x4b, 0x5d, 0x81],
    [0x0b, 0x12, 0x21],
  ],
  dark: [
    [0x16, 0x1c, 0x28],
    [0, 0, 0],
  ],
  edge: [0x83, 0xc5, 0xf9],
  shine: 10,
});
