/**
 * The things that the app's pictures and animations are made of, each drawn around its own middle. Animations read
 * this file too (scripts/animations), so it imports nothing and keeps to paths, boxes, discs and groups.
 */

export const blue = '#1E56FF';
export const navy = '#0D246B';
export const sky = '#B9CAFF';
export const mist = '#E6EEFE';
export const white = '#FFFFFF';
export const green = '#0EB26E';
export const yellow = '#FFAD0A';
export const red = '#F15139';
export const slate = '#7E95C2';

export const line = (d: string, stroke: string, width = 4) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`;
export const box = (width: number, height: number, rx: number, fill: string, more = '') =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${rx}" fill="${fill}" ${more}/>`;
export const disc = (r: number, fill: string, x = 0, y = 0) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
export const put = (x: number, y: number, art: string, size = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${art}</g>`;
export const shadow = (rx: number, ry = 8, fill = mist) =>
  `<ellipse cx="0" cy="0" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/** The kinds of insurance, as white signs on a square of 48. */
const signs = {
  life: line('M-14 2a14 14 0 0 1 28 0ZM0 2v9a4 4 0 0 0 8 0M0 -15v3', white, 3.5),
  health: `<path d="M0 13C-9 7-14 2-14-4a7.5 7.5 0 0 1 14-4 7.5 7.5 0 0 1 14 4c0 6-5 11-14 17Z" fill="${white}"/>`,
  motor: `<path d="M-16 8v-8l3-1 4-8h18l4 8 3 1v8Z" fill="${white}"/>${disc(4, white, -9, 9)}${disc(4, white, 9, 9)}`,
  home: `<path d="M-14 -1 0 -13 14 -1V12H4V3H-4V12H-14Z" fill="${white}"/>`,
};
export const kinds = { life: green, health: red, motor: blue, home: yellow };
export type Kind = keyof typeof kinds;
export const badge = (kind: Kind, size = 48) =>
  box(size, size, size / 4, kinds[kind]) + put(0, 0, signs[kind], size / 48);

/** A policy: a page with a folded corner, the sign of its kind and two lines. */
export const policy = (kind: Kind) =>
  `<path d="M-42 -44a8 8 0 0 1 8-8H22L42 -32V44a8 8 0 0 1-8 8H-34a8 8 0 0 1-8-8Z" fill="${white}" stroke="${sky}" stroke-width="4"/>
<path d="M22 -52V-38a6 6 0 0 0 6 6H42Z" fill="${sky}"/>${put(-12, -18, badge(kind, 40))}${line('M-26 18H26M-26 34H6', sky, 6)}`;

export const envelope = `${box(120, 82, 10, blue)}<path d="M-56 -38H56L8 6a12 12 0 0 1-16 0Z" fill="${sky}"/>`;
export const tick = (size: number, stroke = white, width = 6) =>
  line(`M${-size} ${size * 0.05} ${-size * 0.25} ${size * 0.75} ${size} ${-size * 0.65}`, stroke, width);
export const shield = (fill = blue) =>
  `<path d="M0 -52 44 -36V-4C44 26 24 44 0 54-24 44-44 26-44 -4V-36Z" fill="${fill}"/>`;
export const star = (size: number, fill = yellow) =>
  `<path d="M0 ${-size}Q${size * 0.15} ${-size * 0.15} ${size} 0 ${size * 0.15} ${size * 0.15} 0 ${size} ${-size * 0.15} ${size * 0.15} ${-size} 0 ${-size * 0.15} ${-size * 0.15} 0 ${-size}Z" fill="${fill}"/>`;
export const lens = `<circle cx="0" cy="0" r="34" fill="${white}" opacity="0.55"/><circle cx="0" cy="0" r="34" fill="none" stroke="${navy}" stroke-width="8"/>${line('M26 26 54 54', navy, 14)}`;
export const person = (fill: string, skin = sky) =>
  `<path d="M-40 50C-40 18-24 6 0 6S40 18 40 50Z" fill="${fill}"/>${disc(22, skin, 0, -22)}`;
export const card = (fill = navy) =>
  `${box(150, 94, 12, fill)}<rect x="-58" y="-28" width="26" height="20" rx="4" fill="${yellow}"/>${line('M-56 14H0M-56 30H-26', sky, 6)}${disc(11, blue, 42, 26)}${disc(11, sky, 56, 26)}`;
export const padlock = (fill = yellow) =>
  `${line('M-16 -6V-18a16 16 0 0 1 32 0V-6', navy, 8)}<rect x="-28" y="-8" width="56" height="44" rx="10" fill="${fill}"/>${disc(6, navy, 0, 10)}${line('M0 12V20', navy, 6)}`;
export const key = `<circle cx="-26" cy="0" r="18" fill="none" stroke="${yellow}" stroke-width="12"/>${line('M-8 0H42M30 0V14M42 0V18', yellow, 12)}`;
export const phone = (width: number, height: number, fill = white) =>
  `${box(width, height, 22, navy)}${box(width - 16, height - 16, 15, fill)}`;
/** The letters are lines too, so that no font is needed. */
const letters = 'M-24 8V-8H-19a5 5 0 0 1 0 10H-24M-6 -8V8H-3a8 8 0 0 0 0-16ZM22 -8H13V8M13 0H20';
export const pdf = `<path d="M-42 -44a8 8 0 0 1 8-8H22L42 -32V44a8 8 0 0 1-8 8H-34a8 8 0 0 1-8-8Z" fill="${white}" stroke="${sky}" stroke-width="4"/>
<path d="M22 -52V-38a6 6 0 0 0 6 6H42Z" fill="${sky}"/>${line('M-26 -30H4M-26 -16H20', sky, 6)}<rect x="-52" y="0" width="80" height="34" rx="7" fill="${red}"/>${put(-11, 17, line(letters, white, 4))}`;
export const folderBack = `<path d="M-90 -50a10 10 0 0 1 10-10H-30L-14 -44H80a10 10 0 0 1 10 10V50a8 8 0 0 1-8 8H-82a8 8 0 0 1-8-8Z" fill="${navy}"/>`;
export const folderFront = `<path d="M-96 -20a10 10 0 0 1 10-10H86a10 10 0 0 1 10 10L90 52a10 10 0 0 1-10 9H-80a10 10 0 0 1-10-9Z" fill="${blue}"/>`;
/** A pointing hand; the tip of its finger is the middle. */
export const hand = `<path d="M-11 11a11 11 0 0 1 22 0V58H16a10 10 0 0 1 19 3 10 10 0 0 1 18 4 9 9 0 0 1 16 6V98c0 20-12 30-32 30H18c-12 0-20-4-27-14L-36 78c-8-11 5-22 15-13l10 9Z" fill="${sky}"/>
${line('M16 60V78M35 64V80M53 70V82', blue, 4)}<rect x="-4" y="126" width="70" height="44" rx="10" fill="${navy}"/>`;
export const question = `${disc(26, navy)}${line('M-8 -6a8 8 0 1 1 12 7c-3 2-4 3-4 7M0 14v.1', white, 6)}`;
export const warning = (fill = red) => `${disc(20, fill)}${line('M0 -9V2M0 10v.1', white, 6)}`;
export const cabinet = `${box(124, 130, 12, navy)}<rect x="-52" y="-55" width="104" height="50" rx="7" fill="${blue}"/><rect x="-52" y="5" width="104" height="50" rx="7" fill="${blue}"/>${line('M-14 -30H14M-14 30H14', sky, 8)}`;
/** Its wheels stand at -14 and 15, 13 below the middle. */
export const carBody = (fill: string) =>
  `<path d="M-26 10V0a5 5 0 0 1 4-5l4-1 6-10a5 5 0 0 1 4-2H8a5 5 0 0 1 4 2l7 10 4 1a5 5 0 0 1 4 5V10a3 3 0 0 1-3 3H-23a3 3 0 0 1-3-3Z" fill="${fill}"/><path d="M-11 -6-7 -13H-1V-6ZM4 -6V-13H8L12 -6Z" fill="${white}"/>`;
export const wheel = `${disc(6.5, navy)}${disc(2.5, white)}${line('M0 -4.5V-3M0 4.5V3', sky, 1)}`;
export const car = (fill: string) => carBody(fill) + put(-14, 13, wheel) + put(15, 13, wheel);
/** The sign of the money, 10 wide. */
export const rupee = (stroke: string) => line('M-5 -7H5M-5 -2.5H5M-5 -7H-2c6 0 6 9 0 9H-5L3 8', stroke, 2.4);
