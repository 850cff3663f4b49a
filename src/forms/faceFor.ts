import dayjs from 'dayjs';
import type { Avatar } from '@/api/types/familyMembers';
import { now } from '@/common/clock';
import { parseDate } from '@/common/rules/dates';

/** The faces of grown-ups, for members whose relation has a child in its avatar. */
const grown: Partial<Record<string, string>> = {
  Son: 'Brother',
  'Grand Son': 'Brother',
  Nephew: 'Brother',
  Daughter: 'Sister',
  'Grand Daughter': 'Sister',
  Niece: 'Sister',
};

export interface Somebody {
  relation?: string;
  /** "DD/MM/YYYY". */
  dob?: string;
  gender?: string;
}

/** The first avatar for a new member. If there is none for the relation, it is one of the first two in the list. */
export function faceFor(avatars: Avatar[], { relation = '', dob, gender }: Somebody) {
  const birthday = parseDate(dob);
  const isAdult = !!birthday && dayjs(now()).diff(birthday, 'year') >= 18;
  const kin = (isAdult && grown[relation]) || relation;
  return avatars.find(({ relations }) => relations?.includes(kin)) ?? avatars[gender === 'Female' ? 1 : 0];
}
