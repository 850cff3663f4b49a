/** A text of digits may come as a number. */
type Text = string | number | null | undefined;

/** A text longer than `longest` ends in "..." after its first `kept` characters. */
export function cutText(given: Text, longest: number, kept = longest) {
  const text = String(given ?? '');
  return text.length > longest ? `${text.slice(0, kept)}...` : text;
}

/** A name longer than `longest` shows its first word. */
export function shortName(given: Text, longest = 20) {
  const name = String(given ?? '');
  return name.length > longest ? (name.trim().split(' ')[0] ?? '') : name;
}

/** With a capital in front; the rest stays as it is. */
export const capitalised = (text: Text) => String(text ?? '').replace(/^./, (first) => first.toUpperCase());

/** With a capital in front of each word. */
export const capitalisedWords = (text: Text) =>
  String(text ?? '').replace(/(^|\s)\S/gu, (first) => first.toUpperCase());

/** The initials of the first two words. A blank in front counts as a word. */
export const getInitials = (name: Text) =>
  String(name ?? '')
    .split(' ')
    .slice(0, 2)
    .map((word) => [...word][0] ?? '')
    .join('')
    .toUpperCase();

const LONGEST_PLACE = 65;

export const placeName = ({ locality, state }: { locality?: string; state?: string }) =>
  cutText([locality, state].filter(Boolean).join(', '), LONGEST_PLACE);
