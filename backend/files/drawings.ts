import { blue, disc, green, line, navy, person, put, red, shape, white, yellow } from '@/assets/drawings';
import { daughter, fatherInLaw, mother, motherInLaw, son } from '@/assets/motifs/people';
import { insurers } from '../policies/insurers';
import { kindPicture } from '../policies/kindPictures';
import { addOns } from './addOns';
import { leads } from './leads';
import { lettering } from './letters';
import { billers, bills, employers, makes } from './logos';
import { quiz } from './quiz';
import { svg } from './svg';
import { tips } from './tips';

/** Nothing reaches beyond the disc. */
const round = (fill: string, content: string) =>
  svg(
    48,
    48,
    `<clipPath id="a"><circle cx="24" cy="24" r="24"/></clipPath><g clip-path="url(#a)">${disc(24, fill, 24, 24)}${content}</g>`,
  );

const dark = (d: string) => `<g opacity=".2">${shape(d, '#000')}</g>`;
const darkLine = (d: string, width: number) => `<g opacity=".2">${line(d, '#000', width)}</g>`;
/** The things after which the insurers are named. They are drawn behind the initials. */
const emblems: Record<number, string> = {
  101: dark('M-4 48 9 25 18 35 31 17 52 48Z'),
  102: line('M10 13v.1M15 9v.1M20.5 9v.1M25.5 11v.1M27 16v.1M35 15.5v.1M36.5 9v.1', '#C79BD0', 2.6),
  103: dark('M24 4C40 12 46 26 36 35 31 39 27 38 24 46 21 38 17 39 12 35 2 26 8 12 24 4Z'),
  104: dark('M24 5 41 11V24C41 34 33 41 24 45 15 41 7 34 7 24V11Z'),
  105: dark('M-2 32q6.5-6 13 0t13 0 13 0 13 0V48H-2Z'),
  107: dark('M-2 24a17 17 0 0 1 34 0 17 17 0 0 1-34 0Z') + dark('M16 24a17 17 0 0 1 34 0 17 17 0 0 1-34 0Z'),
  108: dark('M4 48a20 20 0 0 1 40 0Z') + dark('M-6 48a30 30 0 0 1 60 0Z'),
  109: darkLine('M-4 4C14 8 24 22 24 52M52 4C34 8 24 22 24 52', 9),
  110: darkLine('M7 24a17 17 0 0 1 34 0 17 17 0 0 1-34 0Z', 7),
};

function insurer(id: string) {
  const found = insurers.find((each) => String(each.id) === id);
  if (!found) return undefined;
  const [first, second = ''] = found.name.split(' ');
  const initials = first![0] + second.slice(0, 1);
  return round(found.colour, (emblems[found.id] ?? '') + lettering(initials, 24, 31, 17, white, true));
}

const turban = (fill: string, shade: string) =>
  shape('M-23-20C-30-44-14-57 2-56S29-42 23-20C17-31 9-37 0-38-9-37-17-31-23-20Z', fill) +
  shape('M-23-20C-24-36-12-46 10-55 22-51 28-40 23-20 19-30 11-38 0-38-9-37-17-31-23-20Z', shade) +
  line('M-20-30C-14-42 0-48 14-52M-6-38C4-42 14-44 22-42', fill, 2);

/** Of all ages; the sample family is 2, 3, 6 and 7. */
const people = [
  person(blue, 'tan', 'curly'),
  person(green, 'tan', 'long', undefined, { jewels: true }),
  person(yellow, 'brown', 'short', undefined, { beard: true }),
  person(red, 'light', 'plait', undefined, { dupatta: '#C93A25', jewels: true }),
  son,
  daughter,
  person(blue, 'tan', 'thin', '#B4BFD3', { moustache: true, glasses: true, collar: white }),
  motherInLaw,
  person(navy, 'brown', 'bob', undefined, { glasses: true, collar: white }),
  person(white, 'brown', 'bald', undefined, { beard: true, kurta: '#D5E0FC' }) + turban(red, '#C93A25'),
  mother,
  fatherInLaw,
];
export const avatarCount = people.length;

function avatar(name: string) {
  const found = people[Number(name) - 1];
  return found && round('#D3DFFF', put(24, 28, found, 0.45));
}

/** The pictures by the folder in which the app finds them. */
export const drawings: Record<string, (name: string) => string | undefined> = {
  insurers: insurer,
  avatars: avatar,
  quiz,
  leads,
  billers,
  makes,
  employers,
  bills,
  tips,
  'add-ons': addOns,
  kinds: kindPicture,
};
