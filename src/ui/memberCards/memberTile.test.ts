/*
 * Checks the width, layout and height of a tile for one, two and more members.
 */
import { memberTile } from './memberTile';

test('the tiles of the members follow their number', () => {
  expect(memberTile(1, 360)).toEqual({ width: 336, layout: 'horizontal', height: 122 });
  expect(memberTile(2, 360)).toEqual({ width: 165, layout: 'vertical', height: 192 });
  // 0.45 × (360 − 36) is 145.8, so the minimum of 152 applies.
  expect(memberTile(5, 360).width).toBe(152);
  expect(memberTile(3, 436).width).toBe(180);
});
