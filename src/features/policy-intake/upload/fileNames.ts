import { cutText } from '@/common/rules/texts';

const LONGEST = 19;

/** The name of a file for a narrow row. It is cut before its ending, which stays readable. */
export function shortFileName(name: string) {
  const dot = name.lastIndexOf('.');
  if (dot < 0) return cutText(name, LONGEST, LONGEST - 3);
  const kind = name.slice(dot + 1);
  // The ending counts twice: a cut name shows it once more.
  if (name.length + kind.length + 1 <= LONGEST) return name;
  return `${name.slice(0, Math.max(0, LONGEST - kind.length - 1))}...${kind}`;
}
