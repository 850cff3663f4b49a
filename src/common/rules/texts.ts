/** A text longer than `longest` ends in "..." after its first `kept` characters. */
export function cutText(text: string | null | undefined, longest: number, kept = longest) {
  if (!text || text.length <= longest) return text ?? '';
  return `${text.slice(0, kept)}...`;
}

/** A name longer than `longest` shows its first word. */
export function shortName(name: string | null | undefined, longest = 20) {
  if (!name || name.length <= longest) return name ?? '';
  return name.trim().split(' ')[0] ?? '';
}

/** With a capital in front; the rest stays as it is. */
export const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Of the first two words. A blank in front counts as a word. */
export const getInitials = (name: string | null | undefined) =>
  (name ?? '')
    .split(' ')
    .slice(0, 2)
    .map((word) => [...word][0] ?? '')
    .join('')
    .toUpperCase();

const LONGEST_PLACE = 65;

export const placeName = ({ locality, state }: { locality?: string; state?: string }) =>
  cutText([locality, state].filter(Boolean).join(', '), LONGEST_PLACE);
