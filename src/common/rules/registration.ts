const BH_SERIES = /^[0-9]{2}BH[0-9]{4}[a-hj-np-zA-HJ-NP-Z]{1,2}$/;
const STATE_SERIES = [
  /^[a-zA-Z]{2}[0-9]{2}[a-hj-np-zA-HJ-NP-Z]{1,2}[0-9]{4}$/,
  /^[a-zA-Z]{2}[0-9][a-hj-np-zA-HJ-NP-Z]{1,3}[0-9]{4}$/,
];

/**
 * Whether the text, written without spaces, is a complete registration number or "new", for a vehicle that has none
 * yet.
 */
export const registrationNumberValidator = (text: string | null | undefined) =>
  !!text && (text.toLowerCase() === 'new' || [BH_SERIES, ...STATE_SERIES].some((series) => series.test(text)));

const isDigit = (character: string | undefined) => !!character && character >= '0' && character <= '9';

/** The pattern that an unfinished registration number of this length has to match. */
export function getRegexTillLength(text: string | null | undefined) {
  if (!text) return '';
  const length = text.length;
  // The present length of a group that has at most `most` characters, and `before` characters before it.
  const upTo = (before: number, most: number) => Math.min(Math.max(length - before, 0), most);
  const start = upTo(0, 2);

  if (isDigit(text[0])) {
    const series = `${length > 2 ? 'B' : ''}${length > 3 ? 'H' : ''}`;
    return `^[0-9]{${start}}${series}[0-9]{${upTo(4, 4)}}[A-HJ-NP-Z]{${upTo(8, 1)},${upTo(8, 2)}}$`;
  }

  const beforeNumber = isDigit(text[5]) ? 5 : 6;
  const district = `[0-9]{${upTo(2, 1)}}[0-9A-HJ-NP-Z]{${upTo(3, 1)}}`;
  return `^[A-Z]{${start}}${district}[A-HJ-NP-Z]{${upTo(4, 1)},${upTo(4, 2)}}[0-9]{${upTo(beforeNumber, 4)}}$`;
}

export const withoutSpaces = (text: string) => text.replace(/ /g, '');

/** Whether the text can still grow into a registration number. */
export function validateRegistrationRCNumber(text: string | null | undefined) {
  const compact = withoutSpaces(text ?? '');
  return new RegExp(getRegexTillLength(compact)).test(compact);
}

/** Puts a space wherever letters and digits meet: "MH 02 AB 3933". */
export const restructureRCNumber = (text: string | null | undefined) =>
  (text ?? '').replace(/[0-9](?=[^0-9])|[^0-9](?=[0-9])/g, '$& ');

/** Whether `text` is `before` with some letters removed. */
function isRestOf(before: string, text: string) {
  let at = 0;
  for (const letter of before) if (letter === text[at]) at += 1;
  return at === text.length;
}

/**
 * The text of a registration number's box after an edit. A character that can't be part of a number is refused. With
 * the text from `before` the edit, letters can be removed from the middle and typed again.
 */
export function cleanRegistrationNumber(typed: string, before = '') {
  // Some write "KA-03-MW-7712".
  const text = typed.replace(/[^A-Za-z0-9 ]/g, '');
  if (!text) return '';
  if (validateRegistrationRCNumber(text)) {
    const grouped = restructureRCNumber(withoutSpaces(text));
    return text.length > 1 && text.endsWith(' ') ? `${grouped} ` : grouped;
  }
  if (before) return isRestOf(before, text) ? text : before;
  const shorter = text.slice(0, -1);
  return shorter && validateRegistrationRCNumber(shorter) ? shorter : '';
}
