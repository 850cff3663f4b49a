/** The small icons of the kit's own components: flat lines in one colour. */
const icon = (width: number, height: number, body: string) =>
  `data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${body}</svg>`;

const lines = (color: string, width = 1.5, end = 'round') =>
  `stroke="${color}" stroke-width="${width}" stroke-linecap="${end}" stroke-linejoin="${end === 'round' ? 'round' : 'miter'}"`;

export const chevronRight = (color: string) => icon(16, 16, `<path d="m6 3.5 4.5 4.5L6 12.5" ${lines(color)}/>`);

/** The chevron of the outlined buttons, with square ends. */
export const chevronNext = (color: string) => icon(17, 16, `<path d="m6.5 4 4 4-4 4" ${lines(color, 1.5, 'square')}/>`);

export const arrowRight = (color: string) => icon(20, 20, `<path d="M4 10h12m-5-5 5 5-5 5" ${lines(color)}/>`);

export const pencil = (color: string) =>
  icon(16, 16, `<path d="m10.2 3.2 2.6 2.6-7 7-3.2.6.6-3.2zM8.6 4.8l2.6 2.6" ${lines(color, 1.4)}/>`);

export const upload = (color: string) =>
  icon(16, 16, `<path d="M8 10.5V2.8M5 5.6l3-2.8 3 2.8M2.8 10.2v3h10.4v-3" ${lines(color, 1.4)}/>`);

export const cross = (color: string) => icon(24, 24, `<path d="m7 7 10 10M17 7 7 17" ${lines(color, 2)}/>`);

/** Stands in for a member's picture; its edges go under the round frame. */
export const person = () =>
  icon(
    40,
    40,
    '<path fill="#D1E4FF" d="M0 0h40v40H0z"/><circle cx="20" cy="15.5" r="7" fill="#1E56FF"/><path fill="#1E56FF" d="M20 25c8 0 13.5 5 13.5 12v3h-27v-3c0-7 5.5-12 13.5-12z"/>',
  );
