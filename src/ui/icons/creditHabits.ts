/*
 * Builds five pictures as SVG text from boxes in a small three-dimensional space. `place` projects
 * a point onto the drawing, `block` makes a box of three faces from such points, and `on` lays
 * flat art on one of those faces. `scene` puts the result over a floor grid. SVG paints in the
 * order of the text, so within a scene whatever stands further back or lower has to come first.
 */
import { picture } from '@/assets/svg';

// Five small scenes seen from a corner of their floor: x runs down to the right, y down to the left, z up.

const chip = '#5FB9EC';
const night = '#0A1112';
/**
 * The cosine of 30 degrees. Together with the halved vertical share in `place` it makes a unit
 * along x or y as long on the drawing as a unit of z: 0.75 + 0.25 = 1.
 */
const tilt = 0.866;
/**
 * The floor's back corner (0, 0) lands on 80, 44. For example (52, 40, 58) gives 80 + 12 × 0.866 =
 * 90.4 and 44 + 46 - 58 = 32.0. The results are strings, ready for a path but not for further
 * sums.
 */
const place = (x: number, y: number, z = 0) =>
  [80 + (x - y) * tilt, 44 + (x + y) / 2 - z].map((value) => value.toFixed(1));

const edge = 'stroke="#000" stroke-width=".5"';
/**
 * The corners have to follow each other around the face; Z draws the last side.
 */
const face = (corners: string[][], fill: string) =>
  `<path d="M${corners.map((corner) => corner.join(' ')).join('L')}Z" fill="${fill}" ${edge}/>`;

type Fill = [top: string, left: string, right: string];
/**
 * `at` is the corner with the smallest x, y and z, and without a z the box stands on the floor.
 */
type Box = { at: [x: number, y: number, z?: number]; size: [x: number, y: number, z: number]; fill?: Fill };

const plain: Fill = ['#FFF', '#F2F5FF', '#E1E9FA'];

/**
 * Draws only the three faces that this view shows: the left one at y + d, the right one at x + w,
 * and the top. They meet at their edges without overlapping, so their order among themselves
 * doesn't matter.
 */
function block({ at: [x, y, z = 0], size: [w, d, h], fill = plain }: Box) {
  const top = z + h;
  return (
    face([place(x, y + d, top), place(x + w, y + d, top), place(x + w, y + d, z), place(x, y + d, z)], fill[1]) +
    face([place(x + w, y + d, top), place(x + w, y, top), place(x + w, y, z), place(x + w, y + d, z)], fill[2]) +
    face([place(x, y, top), place(x + w, y, top), place(x + w, y + d, top), place(x, y + d, top)], fill[0])
  );
}

/** Flat drawings laid on a surface, measured from its left or upper corner. */
const on = (matrix: string, [x, y, z]: [number, number, number], art: string) =>
  `<g transform="matrix(${matrix} ${place(x, y, z).join(' ')})">${art}</g>`;
/**
 * Art x follows the floor's x, and art y follows its y. `at` is the back corner of the surface,
 * with z at its height.
 */
const onTop = (at: [number, number, number], art: string) => on(`${tilt} .5 -${tilt} .5`, at, art);
/**
 * Art x follows the floor's x, and art y hangs straight down. `at` is therefore the upper left
 * corner of the face: x, y + d and the top of the box.
 */
const onLeft = (at: [number, number, number], art: string) => on(`${tilt} .5 0 1`, at, art);
/**
 * Art x runs backwards, against the floor's y, and art y hangs down. `at` is the front upper
 * corner: a box at 16, 14, 0 with size 36, 26, 58 has it at 52, 40, 58.
 */
const onRight = (at: [number, number, number], art: string) => on(`${tilt} -.5 0 1`, at, art);

const cube = (x: number, y: number, z: number, color: string, size = 5) =>
  block({ at: [x, y, z], size: [size, size, size], fill: [color, color, color] });

/**
 * Nine lines each way, ten units apart, cover a square of 80. Index 3 begins with the line from
 * (30, 0) to (30, 80), which becomes "M106.0 59.0L36.7 99.0".
 */
const floor = Array.from({ length: 9 }, (_, index) => {
  const [from, to, left, right] = [
    place(index * 10, 0),
    place(index * 10, 80),
    place(0, index * 10),
    place(80, index * 10),
  ];
  return `M${from.join(' ')}L${to.join(' ')}M${left.join(' ')}L${right.join(' ')}`;
}).join('');

const scene = (body: string) => picture(160, 130, `<path d="${floor}" stroke="#DFDFDF" stroke-width=".5"/>${body}`);

/**
 * Measured for a face 52 wide, lying in `flatCard` or standing in the fifth scene.
 */
const cardFace = `<rect x="5" y="6" width="9" height="7" rx="1.5" fill="${chip}" ${edge}/><path d="M5 21h16M5 26h9" stroke="#FFF" stroke-width="1.5"/><circle cx="42" cy="25" r="3.5" fill="#FFF"/><circle cx="46" cy="25" r="3.5" fill="${chip}"/>`;
const card: Fill = [night, '#FFF', '#E1E9FA'];
/**
 * The art goes on at z + 2, since the card is 2 thick.
 */
const flatCard = (x: number, y: number, z = 0) =>
  block({ at: [x, y, z], size: [52, 32, 2], fill: card }) + onTop([x, y, z + 2], cardFace);

/**
 * Stacks boxes 2 high from the bottom up, so each covers the top of the one before, and prints
 * only the uppermost. Four notes from z = 14 end at 22, where the art is laid.
 */
const notes = (x: number, y: number, z: number, count: number, [light, middle, dark]: Fill) =>
  Array.from({ length: count }, (_, index) =>
    block({ at: [x, y, z + index * 2], size: [26, 14, 2], fill: [light, middle, dark] }),
  ).join('') +
  onTop(
    [x, y, z + count * 2],
    `<rect x="2" y="2" width="22" height="10" rx="1" stroke="${dark}" stroke-width=".8"/><path d="M10.5 4h5M10.5 6h5M11.5 4c3 0 3 3.5 0 3.5l3 2.7" stroke="${dark}" stroke-width=".9"/>`,
  );

/** A card under a padlock: its limit is left alone. */
export const CreditScoreAffectImg1 = () =>
  scene(
    `${cube(4, 40, 0, '#1852FF')}${cube(66, 8, 0, night)}${flatCard(14, 24)}
<path d="M${place(37, 40, 18).join(' ')}v-9c0-9 13-9 13 0v9" stroke="#000" stroke-width="4.5"/><path d="M${place(37, 40, 18).join(' ')}v-9c0-9 13-9 13 0v9" stroke="#FFF" stroke-width="3.5"/>
${block({ at: [33, 34, 2], size: [20, 9, 17], fill: ['#7C9DFF', '#1852FF', '#0D39C4'] })}${onLeft([33, 43, 19], '<circle cx="10" cy="7" r="2.3" fill="#FFF"/><path d="M10 8v4" stroke="#FFF" stroke-width="1.8"/>')}
${cube(22, 64, 0, night)}${cube(70, 52, 0, '#1852FF')}`,
  );

/** Cash out of a machine, on credit. */
export const CreditScoreAffectImg2 = () =>
  scene(
    `${cube(4, 30, 0, '#FF748D')}${cube(60, 4, 0, '#F7AFBC')}${block({ at: [16, 14, 0], size: [36, 26, 58] })}
${onLeft([16, 40, 58], `<rect x="4" y="5" width="28" height="21" rx="1.5" fill="#E1E9FA" ${edge}/><rect x="8" y="9" width="20" height="13" rx="1.5" fill="${night}"/><rect x="10.5" y="11.5" width="5" height="4" rx="1" fill="${chip}"/><path d="M11 19h9" stroke="#FFF" stroke-width="1.2"/><rect x="3" y="32" width="30" height="6" rx="1.5" fill="${night}"/>`)}
${notes(21, 41, 14, 4, ['#44D363', '#238E3B', '#156226'])}
${onRight([52, 40, 58], '<path d="M6 10h14M6 15h14M6 20h8" stroke="#000" stroke-width=".8"/>')}
<circle cx="122" cy="52" r="13" fill="#F7AFBC" ${edge}/><circle cx="120" cy="50" r="13" fill="#FF748D" ${edge}/><path d="m115 45 10 10m0-10-10 10" stroke="#FFF" stroke-width="2.5"/>
${cube(64, 56, 0, '#FF748D')}`,
  );

/** A page of the calendar goes by, and its bills stay unpaid. */
export const CreditScoreAffectImg3 = () =>
  scene(
    `${cube(8, 14, 0, '#FFC233')}${cube(68, 12, 0, '#FF2F61')}${block({ at: [16, 20, 0], size: [46, 5, 46] })}
${onLeft([16, 25, 46], `<rect width="46" height="11" fill="${chip}" ${edge}/><path d="M10 -2.5v6M36 -2.5v6" stroke="#000" stroke-width="2"/>${[0, 1, 2].map((row) => [0, 1, 2, 3].map((column) => `<rect x="${5 + column * 9.5}" y="${15 + row * 9.5}" width="7" height="7" rx="1" fill="${row === 1 && column === 2 ? '#FF2F61' : '#E1E9FA'}"/>`).join('')).join('')}<path d="m25.7 26.2 3.6 3.6m0-3.6-3.6 3.6" stroke="#FFF" stroke-width="1.2"/>`)}
${block({ at: [22, 38, 0], size: [40, 28, 1.5] })}${onTop([22, 38, 1.5], '<path d="M5 6h14M5 11h22M5 16h18M5 21h10" stroke="#000" stroke-width="1"/><circle cx="32" cy="20" r="5" fill="#FF2F61"/><path d="M32 17.3v3M32 22.5v.1" stroke="#FFF" stroke-width="1.3"/>')}
${cube(6, 60, 0, '#FF2F61')}${cube(68, 54, 0, '#FFC233')}`,
  );

/** A card broken in two. */
export const CreditScoreAffectImg4 = () => {
  // Draws the outline twice: the white copy, moved 2 along the card's y, shows from under the dark
  // one as its thickness.
  const half = (d: string, art: string) =>
    `<g transform="translate(0 2)"><path d="${d}" fill="#FFF" ${edge}/></g><path d="${d}" fill="${night}" ${edge}/>${art}`;
  // The torn edges are one line, 22 apart: x = 24, 20, 26, 19, 23 in the left outline is 2, -2, 4,
  // -3, 1 in the right one. Change them together, or the halves no longer match.
  return scene(
    `${cube(10, 10, 0, '#BB65FF')}${cube(66, 16, 0, '#FF68A7')}
${onTop([6, 30, 6], half('M0 0H24L20 9 26 16 19 24 23 34H0Z', `<rect x="5" y="6" width="9" height="7" rx="1.5" fill="${chip}"/><path d="M5 21h10M5 27h7" stroke="#FFF" stroke-width="1.5"/>`))}
${onTop([42, 24, 2], half('M2 0H28V34H1L-3 24 4 16-2 9Z', '<circle cx="17" cy="26" r="3.5" fill="#FFF"/><circle cx="21" cy="26" r="3.5" fill="#BB65FF"/>'))}
<path d="M78 42V32M88 45l6-8M68 45l-6-8" stroke="#FF2F61" stroke-width="2.5"/>
${cube(20, 70, 0, '#BB65FF')}${cube(72, 62, 0, '#BB65FF')}`,
  );
};

/** Notes pushed against a standing card: a debt is settled. */
export const CreditScoreAffectImg5 = () =>
  scene(
    `${cube(6, 24, 0, '#FF8718')}${cube(66, 6, 0, '#FF8718')}${block({ at: [16, 26, 0], size: [52, 3, 34], fill: ['#FFF', night, '#E1E9FA'] })}${onLeft([16, 29, 34], cardFace)}
${notes(28, 34, 0, 7, ['#44D363', '#259D40', '#137228'])}
${cube(14, 62, 0, '#FF8718')}${cube(70, 56, 0, '#FF8718')}`,
  );
