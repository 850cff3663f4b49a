import { cutText } from '@/common/rules/texts';

const LONGEST = 19;

/** The name of a file for a narrow row: cut in the middle, so that its kind is still to be seen. */
export function shortFileName(name: string) {
  const dot = name.lastIndexOf('.');
  if (dot < 0) return cutText(name, LONGEST, LONGEST - 3);
  const kind = name.slice(dot + 1);
  // The kind counts twice: it stands in the name, and again at the end of a cut one.
  if (name.length + kind.length + 1 <= LONGEST) return name;
  return `${name.slice(0, Math.max(0, LONGEST - kind.length - 1))}...${kind}`;
}
