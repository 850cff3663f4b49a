import { lineIcon, picture } from '@/assets/svg';

// What the kit's own components draw.

export const arrowRight = lineIcon(20, 'M4 10h12m-5-5 5 5-5 5');
export const pencil = lineIcon(16, 'm10.2 3.2 2.6 2.6-7 7-3.2.6.6-3.2zM8.6 4.8l2.6 2.6');
export const upload = lineIcon(16, 'M8 10.5V2.8M5 5.6l3-2.8 3 2.8M2.8 10.2v3h10.4v-3');
export const cross = lineIcon(24, 'm7 7 10 10M17 7 7 17', '#010918', 2);

/** Right after a title, without a margin of its own. */
export const chevronRight = (color: string) =>
  picture(7, 12, `<path d="m1.5 2 4 4-4 4" stroke="${color}" stroke-width="1.5"/>`);

/** The chevron of the outlined buttons, with square ends. */
export const chevronNext = (color: string) =>
  picture(17, 16, `<path d="m6.5 4 4 4-4 4" stroke="${color}" stroke-width="1.5" stroke-linecap="square"/>`);

/** Stands in for a member's picture; its edges go under the round frame. */
export const person = () =>
  picture(
    40,
    40,
    `<path fill="#D1E4FF" d="M0 0h40v40H0z"/><circle cx="20" cy="15.5" r="7" fill="#1E56FF"/>
<path fill="#1E56FF" d="M20 25c8 0 13.5 5 13.5 12v3h-27v-3c0-7 5.5-12 13.5-12z"/>`,
  );
