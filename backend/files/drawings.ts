import { insurers } from '../catalogues/insurers';

/** Line drawings on a square of 24. */
const lines: Record<string, string> = {
  umbrella: 'M12 3v2M3 13a9 9 0 0 1 18 0zM12 13v6a2 2 0 0 0 4 0',
  heart: 'M12 20S4 15 4 9.5A4.3 4.3 0 0 1 12 7a4.3 4.3 0 0 1 8 2.5C20 15 12 20 12 20zM12 10v5M9.5 12.5h5',
  car: 'M5 16H3v-4l4-1 3-4h5l4 4 2 1v4h-2M9 16h6M7 11h12M12 7v4M7 14a2 2 0 1 0 0 4 2 2 0 0 0 0-4M17 14a2 2 0 1 0 0 4 2 2 0 0 0 0-4',
  home: 'M4 11l8-7 8 7v9H4zM10 20v-6h4v6',
  leaf: 'M5 19C5 9 12 5 20 5c0 9-5 14-12 13M5 19l7-7',
  case: 'M4 8h16v11H4zM9 8V5h6v3M4 13h16',
  card: 'M3 6h18v12H3zM3 10h18M6 15h4',
  star: 'M12 4l2.5 5.2 5.5.8-4 4 1 5.6-5-2.7-5 2.7 1-5.6-4-4 5.5-.8z',
  box: 'M4 8l8-4 8 4v8l-8 4-8-4zM4 8l8 4 8-4M12 12v8',
  mail: 'M3 6h18v12H3zM3 7l9 7 9-7',
  lock: 'M6 11h12v9H6zM9 11V8a3 3 0 0 1 6 0v3',
  paper: 'M6 3h8l4 4v14H6zM14 3v4h4M9 12h6M9 16h6',
  camera: 'M3 8h4l2-3h6l2 3h4v11H3zM12 10a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7',
  pen: 'M4 20l1-5L16 4l4 4L9 19z',
  cross: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18M8.5 8.5l7 7M15.5 8.5l-7 7',
  bell: 'M6 17V11a6 6 0 0 1 12 0v6l1.5 1h-15zM10 20h4',
  chart: 'M4 20h16M7 20v-6M12 20V7M17 20v-9',
  people: 'M9 5a3 3 0 1 0 0 6 3 3 0 0 0 0-6M3 20c0-8 12-8 12 0M16 6a2.5 2.5 0 1 1 0 5M17 14c3 0 4 3 4 6',
};

const categories: Record<string, [drawing: string, colour: string]> = {
  Life: ['umbrella', '#0B6E4F'],
  Health: ['heart', '#C44536'],
  Motor: ['car', '#1D4E89'],
  General: ['home', '#D97706'],
  Agricultural: ['leaf', '#4D7C0F'],
  Business: ['case', '#475569'],
  Credit: ['card', '#7B2D8B'],
  Specialty: ['star', '#B45309'],
  Others: ['box', '#64748B'],
};

const icons: Record<string, [drawing: string, colour: string]> = {
  life: ['umbrella', '#0B6E4F'],
  health: ['heart', '#C44536'],
  motor: ['car', '#1D4E89'],
  others: ['box', '#64748B'],
  none: ['cross', '#94A3B8'],
  gmail: ['mail', '#C5221F'],
  digilocker: ['lock', '#6840FD'],
  pdf: ['paper', '#B91C1C'],
  paper: ['camera', '#0F766E'],
  manual: ['pen', '#1E56FF'],
};

const banners: Record<string, [drawing: string, colour: string, text: string]> = {
  talk_to_us: ['people', '#1136A6', 'Questions about a policy?|Talk to our experts'],
  sos_banner: ['bell', '#B42E26', 'Help in an emergency,|one tap away'],
  risk_banner: ['chart', '#1E56FF', 'Is your cover enough?|Find out in two minutes'],
  family_banner: ['people', '#0B6E4F', 'Your family’s policies|in one place'],
  credit_banner: ['card', '#7B2D8B', 'Free insurance|on your cards'],
};

const quizzes = [
  ['What is a waiting period?', 'The time before a new health policy pays for an illness that you had already.'],
  ['What does “sum insured” mean?', 'The most that the insurer pays in one policy year.'],
  ['What earns a no-claim bonus?', 'A year without a claim: the next premium is lower, or the cover higher.'],
];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const drawing = (name: string, colour: string) =>
  svg(
    24,
    24,
    `<path d="${lines[name]}" fill="none" stroke="${colour}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

const text = (lineList: string[], { x, y, size, colour }: { x: number; y: number; size: number; colour: string }) =>
  lineList
    .map(
      (line, index) =>
        `<text x="${x}" y="${y + index * size * 1.4}" font-family="sans-serif" font-weight="600" font-size="${size}" fill="${colour}">${line}</text>`,
    )
    .join('');

function insurer(id: string) {
  const found = insurers.find((each) => String(each.id) === id);
  const initials = found?.name
    .split(' ')
    .slice(0, 2)
    .map((word) => word[0])
    .join('');
  return (
    found &&
    svg(
      48,
      48,
      `<circle cx="24" cy="24" r="24" fill="${found.colour}"/><text x="24" y="30" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="17" fill="#fff">${initials}</text>`,
    )
  );
}

const skins = ['#F1C9A5', '#D9A074', '#B97A4E', '#8D5A36'];
const clothes = ['#1E56FF', '#0EB26E', '#F15139', '#7B2D8B', '#D97706', '#0F766E', '#B91C1C', '#334155'];
export const avatarCount = 8;

function avatar(name: string) {
  const index = Number(name) - 1;
  if (!(index >= 0 && index < avatarCount)) return undefined;
  const hair =
    index % 2 ? 'M13 24c-3-16 25-16 22 0l1 9h-5l-1-11H18l-1 11h-5z' : 'M14 20c-2-13 22-13 20 0-3-5-17-5-20 0z';
  return svg(
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="#E4EBFF"/><path d="M8 42c3-14 29-14 32 0a24 24 0 0 1-32 0z" fill="${clothes[index]}"/><circle cx="24" cy="21" r="9" fill="${skins[index % skins.length]}"/><path d="${hair}" fill="#2B1B12"/>`,
  );
}

function banner(name: string) {
  if (!banners[name]) return undefined;
  const [picture, colour, words] = banners[name];
  return svg(
    322,
    160,
    `<rect width="322" height="160" rx="8" fill="${colour}"/><circle cx="270" cy="92" r="62" fill="#fff" opacity=".14"/><g transform="translate(230 52) scale(3.3)"><path d="${lines[picture]}" fill="none" stroke="#fff" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"/></g>${text(words.split('|'), { x: 20, y: 60, size: 17, colour: '#fff' })}`,
  );
}

/** Breaks a sentence into lines of at most 30 characters. */
const broken = (sentence: string) => sentence.match(/.{1,30}(\s|$)/g)?.map((line) => line.trim()) ?? [];

function quiz(name: string) {
  const [number, side] = name.split('-');
  const words = quizzes[Number(number) - 1]?.[side === 'answer' ? 1 : 0];
  return (
    words &&
    svg(
      300,
      130,
      `<rect width="300" height="130" rx="12" fill="#fff"/>${text(broken(words), { x: 20, y: 44, size: 16, colour: '#070C1A' })}`,
    )
  );
}

const found = (from: Record<string, [string, string, ...string[]]>) => (name: string) =>
  from[name] && drawing(from[name][0], from[name][1]);

/** The pictures by the folder in which the app finds them. */
export const drawings: Record<string, (name: string) => string | undefined> = {
  categories: found(categories),
  icons: found(icons),
  insurers: insurer,
  avatars: avatar,
  banners: banner,
  quiz,
};
