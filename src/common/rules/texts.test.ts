import { cutText, getInitials, shortName } from './texts';

test('only what is too long is cut, and may keep more or less than that length', () => {
  expect([cutText('12345', 5), cutText('123456', 5), cutText('123456', 5, 2), cutText('123456', 5, 9)]).toEqual([
    '12345',
    '12345...',
    '12...',
    '123456...',
  ]);
  expect([cutText(null, 5), cutText(918000000101, 5)]).toEqual(['', '91800...']);
});

test('a long name shows its first word', () => {
  expect(
    ['Asha Vaidyanathan Ra', 'Asha Vaidyanathan Rao', ' Asha Vaidyanathan Rao', null].map((name) => shortName(name)),
  ).toEqual(['Asha Vaidyanathan Ra', 'Asha', 'Asha', '']);
  expect([shortName('Debjani Rao', 8), shortName('Venkatanarasimharajuvaripeta')]).toEqual([
    'Debjani',
    'Venkatanarasimharajuvaripeta',
  ]);
});

test.each([
  ['Blue Sky Hill', 'BS'],
  ['alpha', 'A'],
  [' Blue', 'B'],
  [undefined, ''],
])('the initials of %j', (name, initials) => expect(getInitials(name)).toBe(initials));
