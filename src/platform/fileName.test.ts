import { publicName, safeName } from './fileName';

test.each([
  ['P/0012/24', 'P_0012_24.pdf'],
  ['card.PDF', 'card.PDF'],
  ['../../databases/state', '__.._databases_state.pdf'],
  ['', 'document.pdf'],
])('the document %p leaves the app as %p', (name, expected) => {
  expect(publicName(name, 'application/pdf')).toBe(expected);
  expect(safeName(name)).not.toMatch(/^\.|\//);
});
