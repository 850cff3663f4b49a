/*
 * Defines each icon as one path and the side of the square that its coordinates are written for,
 * 16 or 20. `lineIcon` turns the two into a drawing. Since an icon is a single stroked path,
 * circles are written as arcs and dots as strokes of .1.
 */
import { lineIcon } from '@/assets/svg';

// The interface's line icons. Each takes a colour; without one it is drawn in the text's own.

export const plus = lineIcon(16, 'M8 3v10M3 8h10');
/**
 * Number pairs after a small m are relative lines: from 3.5, 8.5 to 6.5, 11.5 and on to 12.5, 4.5.
 */
export const check = lineIcon(16, 'm3.5 8.5 3 3 6-7');
/**
 * The ring is two half circles, because an arc that ends where it starts draws nothing.
 */
export const checkCircle = lineIcon(16, 'M8 14A6 6 0 1 0 8 2a6 6 0 0 0 0 12ZM5.5 8.2l1.8 1.8 3.2-3.8');
export const chevronUp = lineIcon(16, 'm4 10 4-4 4 4');
export const chevronDown = lineIcon(16, 'm4 6 4 4 4-4');
export const chevronLeft = lineIcon(16, 'M10 4 6 8l4 4');
export const lock = lineIcon(
  16,
  'M4.5 7h7a1.5 1.5 0 0 1 1.5 1.5V12a1.5 1.5 0 0 1-1.5 1.5h-7A1.5 1.5 0 0 1 3 12V8.5A1.5 1.5 0 0 1 4.5 7ZM5.2 7V5.2a2.8 2.8 0 0 1 5.6 0V7M8 9.7v1.3',
);
/**
 * The arc around 8, 8 stays open at the upper right, where the arrow head sits.
 */
export const refresh = lineIcon(16, 'M13.2 8a5.2 5.2 0 1 1-1.6-3.75M13.3 2.2v2.8h-2.8');
/**
 * The only icon here that hands `lineIcon` a colour.
 */
export const warning = lineIcon(16, 'M8 14A6 6 0 1 0 8 2a6 6 0 0 0 0 12ZM8 5v3.3M8 10.9v.1', '#F15139');
export const info = lineIcon(16, 'M8 14A6 6 0 1 0 8 2a6 6 0 0 0 0 12ZM8 7.6V11M8 5.1v.1');
export const shieldCheck = lineIcon(
  16,
  'M8 1.8 13 3.6v3.9c0 3.2-2 5.4-5 6.7-3-1.3-5-3.5-5-6.7V3.6ZM5.8 8l1.6 1.6 3-3.3',
);

export const phone = lineIcon(
  20,
  'M7 2.5h6A1.5 1.5 0 0 1 14.5 4v12a1.5 1.5 0 0 1-1.5 1.5H7A1.5 1.5 0 0 1 5.5 16V4A1.5 1.5 0 0 1 7 2.5ZM9 14.8h2',
);
/**
 * The shoulders are left open below; a Z would draw a line under them.
 */
export const user = lineIcon(
  20,
  'M10 9.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7ZM3.5 17.5c0-3.3 2.7-5 6.5-5s6.5 1.7 6.5 5',
);
export const calendar = lineIcon(
  20,
  'M4.5 4h11A1.5 1.5 0 0 1 17 5.5V16a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 3 16V5.5A1.5 1.5 0 0 1 4.5 4ZM3 8h14M7 2.5v3M13 2.5v3M7 11.5h.1M10 11.5h.1M13 11.5h.1M7 14.3h.1M10 14.3h.1',
);
export const mail = lineIcon(
  20,
  'M4 4.5h12A1.5 1.5 0 0 1 17.5 6v8a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 14V6A1.5 1.5 0 0 1 4 4.5ZM3 6l7 5 7-5',
);
/**
 * The box has a gap in its upper edge, from 6 to 14, for the shaft at 10.
 */
export const share = lineIcon(20, 'M10 12.5V2.8M6.5 6 10 2.5 13.5 6M6 9.5H4.5V17h11V9.5H14');
export const download = lineIcon(20, 'M10 2.5v9.7M6.5 9l3.5 3.5L13.5 9M3.5 13.5V17h13v-3.5');
export const camera = lineIcon(
  20,
  'M4 6h2.5L8 3.5h4L13.5 6H16a1.5 1.5 0 0 1 1.5 1.5V15a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 15V7.5A1.5 1.5 0 0 1 4 6ZM10 13.7a2.7 2.7 0 1 0 0-5.4 2.7 2.7 0 0 0 0 5.4Z',
);
/**
 * Z draws the slanted corner from 16, 7 back to 11.5, 2.5, and the second part adds the fold.
 */
export const document = lineIcon(
  20,
  'M11.5 2.5H5.5A1.5 1.5 0 0 0 4 4v12a1.5 1.5 0 0 0 1.5 1.5h9A1.5 1.5 0 0 0 16 16V7ZM11.5 2.5V7H16M7 10.5h6M7 13.7h4',
);
/**
 * The handle starts 4.4 across and down from the centre, about 6.2 away and so just outside the
 * ring of 6.
 */
export const search = lineIcon(20, 'M9 15A6 6 0 1 0 9 3a6 6 0 0 0 0 12ZM13.4 13.4 17 17');
export const bell = lineIcon(20, 'M5 13.5V9a5 5 0 0 1 10 0v4.5l1.5 1.5h-13ZM8.5 17.3h3M10 4V2.5');
export const pin = lineIcon(
  20,
  'M10 17.5c3.7-3.5 5.5-6.4 5.5-9a5.5 5.5 0 0 0-11 0c0 2.6 1.8 5.5 5.5 9ZM10 10.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4Z',
);
export const eye = lineIcon(
  20,
  'M2 10c2-3.5 4.7-5.2 8-5.2s6 1.7 8 5.2c-2 3.5-4.7 5.2-8 5.2S4 13.5 2 10ZM10 12.3a2.3 2.3 0 1 0 0-4.6 2.3 2.3 0 0 0 0 4.6Z',
);
