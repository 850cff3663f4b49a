import { moveClock } from '@/common/clock';
import { faceFor } from './faceFor';

const avatars = [
  { link: 'man', relations: ['Brother'] },
  { link: 'woman' },
  { link: 'girl', relations: ['Daughter'] },
  { link: 'anybody', relations: ['Spouse'] },
];

afterEach(() => moveClock(0));

test.each([
  [{ relation: 'Daughter' }, 'girl'],
  [{ relation: 'Spouse' }, 'anybody'],
  [{ relation: 'Son', dob: '25/12/2008' }, 'man'],
  [{ relation: 'Cousin', gender: 'Female' }, 'woman'],
  [{}, 'man'],
])('%j begins with the face of a %s', (somebody, link) => {
  moveClock(Date.parse('2026-12-26T00:00:00Z') - Date.now());
  expect(faceFor(avatars, somebody)?.link).toBe(link);
});
