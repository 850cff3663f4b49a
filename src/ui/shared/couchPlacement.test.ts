import { couchPlacement } from './couchPlacement';

const window = { width: 360, height: 800 };

test.each([
  ['159 above the bottom: the box above it', { x: 10, y: 600, width: 340, height: 41 }, { isBelow: false, top: 440 }],
  ['160 above the bottom: the box below it', { x: 10, y: 600, width: 340, height: 40 }, { isBelow: true, top: 640 }],
  ['as wide as the window: the box in its middle', { x: 20, y: 100, width: 320, height: 40 }, { left: 55, arrow: 125 }],
  ['near the right edge', { x: 250, y: 100, width: 40, height: 40 }, { left: 94, arrow: 176 }],
  ['at the very right edge: the arrow stays in the box', { x: 350, y: 0, width: 10, height: 9 }, { arrow: 226 }],
  ['near the left edge', { x: 30, y: 100, width: 40, height: 40 }, { left: 16, arrow: 38 }],
  ['in between, left of the middle', { x: 100, y: 100, width: 40, height: 40 }, { left: 16, arrow: 96 }],
  ['in between, right of the middle', { x: 130, y: 100, width: 60, height: 40 }, { left: 35, arrow: 119 }],
])('an element %s', (_, frame, expected) => {
  expect(couchPlacement(frame, window)).toMatchObject(expected);
});
