import { sectionAt } from './sections';

const at = (y: number, moved: number, contentHeight = 5000) =>
  sectionAt({ y, moved, ends: [400, 700, 1000], height: 600, contentHeight });

test.each([
  ['down', 1, [279, 280, 693, 694, 914]],
  ['up', -1, [79, 80, 523, 524, 795]],
])('the section that is read while the page moves %s', (_, moved, places) => {
  expect(places.map((y) => at(y, moved))).toEqual([0, 1, 1, 2, 2]);
});

test('the last section counts at the foot of the page, however short it is, and beyond all bounds', () => {
  expect(at(100, 1, 720)).toBe(2);
  expect(at(100, 1, 721)).toBe(0);
  expect(at(2000, 1)).toBe(2);
});
