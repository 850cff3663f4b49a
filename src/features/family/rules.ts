import { now } from '@/common/clock';
import { parseDate } from '@/common/rules/dates';

const LONGEST_PIECE = 20;
const LINE_BREAK = /[\n\r\u2028\u2029]/;

/**
 * A full name has two or more pieces of 1 to 20 characters, separated by blanks. A piece may contain blanks itself, so
 * every way to divide the name counts. This goes over the name once, where a regular expression could take very long.
 */
export function isFullName(name: string) {
  /** The highest number of pieces that can end before each place. 2 means 2 or more. */
  const pieces = [0];
  for (let end = 1; end <= name.length; end += 1) {
    let most = 0;
    for (let start = end - 1; start >= Math.max(0, end - LONGEST_PIECE); start -= 1) {
      if (LINE_BREAK.test(name[start]!)) break;
      if (start === 0) most = Math.max(most, 1);
      else if (/\s/.test(name[start - 1]!) && pieces[start - 1]) most = 2;
    }
    pieces.push(most);
  }
  return pieces[name.length] === 2;
}

export function nameError(name: string) {
  if (!name.trim()) return 'Please enter your full name.';
  if (!/^[A-Za-z\s]+$/.test(name)) return 'Name must contain only letters';
  if (isFullName(name)) return undefined;
  return "Please enter family member's first and last name with a maximum of 20 characters each.";
}

const ADULTS = ['Spouse', 'Mother', 'Father', 'Mother-in-law', 'Father-in-law'];

export function birthDateError(dob: string, relation: string | null | undefined) {
  if (!dob) return 'Please enter your Date of Birth';
  if (!ADULTS.includes(relation ?? '')) return undefined;
  const youngest = new Date(now());
  youngest.setFullYear(youngest.getFullYear() - 18);
  return (parseDate(dob) ?? new Date(dob)) <= youngest ? undefined : 'Must be at least 18 years old';
}
