/*
 * Checks which messages count as a height: zero does, while a missing height, another type or
 * plain text gives undefined.
 */
import { reportedHeight } from './htmlPage';

test.each([
  ['{"type":"contentHeight","data":{"height":240}}', 240],
  ['{"type":"contentHeight","data":{"height":0}}', 0],
  ['{"type":"contentHeight"}', undefined],
  ['{"type":"scroll","data":{"height":240}}', undefined],
  ['null', undefined],
  ['hello', undefined],
])('%s', (message, height) => {
  expect(reportedHeight(message)).toBe(height);
});
