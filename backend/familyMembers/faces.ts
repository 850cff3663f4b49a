import type { Avatar } from '../../src/api/types/familyMembers';
import type { Account } from '../state';
import { avatar } from './avatars';

/** The relations that fit each avatar, in the avatars' order. */
const relations: string[][] = [
  ['Brother', 'Brother-in-law'],
  ['Sister', 'Sister-in-law'],
  ['Husband', 'Uncle'],
  ['Wife'],
  ['Son', 'Grand Son', 'Nephew'],
  ['Daughter', 'Grand Daughter', 'Niece'],
  ['Father'],
  ['Mother-in-law', 'Grand Mother'],
  ['Aunt'],
  [],
  ['Mother'],
  ['Father-in-law', 'Grand Father'],
];

/** The avatars, each with the relations that it fits. The last one could be anybody. */
export function facesFor({ profile: { gender } }: Account): Avatar[] {
  const spouse = gender && (gender === 'Female' ? 'Husband' : 'Wife');
  const faces = relations.map((kin, index) => ({
    id: index + 1,
    link: avatar(index + 1),
    relations: kin.map((relation) => (relation === spouse ? 'Spouse' : relation)),
  }));
  return [...faces, { id: faces.length + 1, link: '/files/icons/somebody.svg', relations: spouse ? [] : ['Spouse'] }];
}
