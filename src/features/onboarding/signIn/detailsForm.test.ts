import { moveClock } from '@/common/clock';
import { cleanEmail, cleanName, errorsOf } from './detailsForm';

const good = { name: 'Asha Rao', email: 'asha.rao@mail.example', dob: '01/07/1985' };

const NAME = 'Enter Full Name';
const SIGNS = 'Name should not contain numbers/symbols.';
const EMAIL = 'Enter a valid email address';
const AGE = 'Must be at least 18 years old';

test.each([
  [{}, {}],
  [{ name: 'Al B' }, {}],
  [{ name: 'Asha' }, { name: NAME }],
  [{ name: 'A Rao' }, { name: NAME }],
  [{ name: '   ' }, { name: NAME }],
  [{ name: 'Renée Rao' }, { name: SIGNS }],
  [{ email: '   ' }, { email: EMAIL }],
  [{ email: 'asha.rao@mail' }, { email: EMAIL }],
  [{ email: 'Test@mail.example' }, { email: EMAIL }],
  [{ email: 'asha@Yopmail.com' }, { email: EMAIL }],
])('%j gives %j', (changed, errors) => {
  expect(errorsOf({ ...good, ...changed })).toEqual(errors);
});

describe('the age', () => {
  afterEach(() => moveClock(0));

  test.each([
    ['2026-12-21T23:59:00Z', AGE],
    ['2026-12-22T00:01:00Z', undefined],
  ])('of someone born on 22 December 2008 at %s', (time, error) => {
    moveClock(Date.parse(time) - Date.now());
    expect(errorsOf({ ...good, dob: '22/12/2008' }).dob).toBe(error);
  });
});

test('digits and signs vanish from a name, letters of any script stay', () => {
  expect(cleanName("Re4née O'R_a-o [x] ~`^ अशा", '')).toBe('Renée ORao x  अशा');
});

test('what a keyboard or the clipboard adds is gone before the length counts', () => {
  const longest = `${'a'.repeat(47)}@mail.example`;
  expect(cleanEmail(` ${longest} `, '')).toBe(longest);
});
