import { insurers } from '../catalogues/insurers';

const quizzes = [
  ['What is a waiting period?', 'The time before a new health policy pays for an illness that you had already.'],
  ['What does “sum insured” mean?', 'The most that the insurer pays in one policy year.'],
  ['What earns a no-claim bonus?', 'A year without a claim: the next premium is lower, or the cover higher.'],
];

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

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

/** The pictures by the folder in which the app finds them. */
export const drawings: Record<string, (name: string) => string | undefined> = {
  insurers: insurer,
  avatars: avatar,
  quiz,
};
