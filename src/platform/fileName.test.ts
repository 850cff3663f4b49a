import { addressOf, pathIn, publicName, safeName } from './fileName';

test.each([
  ['P/0012/24', 'P_0012_24.pdf'],
  ['card.PDF', 'card.PDF'],
  ['../../databases/state', '__.._databases_state.pdf'],
  ['', 'document.pdf'],
])('the document %p leaves the app as %p', (name, expected) => {
  expect(publicName(name, 'application/pdf')).toBe(expected);
  expect(safeName(name)).not.toMatch(/^\.|\//);
});

test('a file is found again by its address, whatever its name', () => {
  const path = '/data/files/50% off #2 für Asha.pdf';
  expect(new URL(addressOf(path)).pathname).not.toMatch(/[ #]/);
  expect(new URL(addressOf(path)).hash).toBe('');
  expect(pathIn(addressOf(path))).toBe(path);
  expect(pathIn(path)).toBe(path);
});
