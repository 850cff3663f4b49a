import { birthDateError, isFullName, nameError } from './rules';

const pattern = /^(.{1,20})\s(.{1,20})(?:\s(.{1,20}))*$/;

it('divides a name as the pattern does, at any length', () => {
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  for (let round = 0; round < 3000; round += 1) {
    const rare = 2 + random(30);
    const name = Array.from({ length: random(48) }, () => (random(rare) ? 'a' : [' ', ' ', '\n'][random(3)])).join('');
    expect([name, isFullName(name)]).toEqual([name, pattern.test(name)]);
  }
  const startedAt = Date.now();
  expect(isFullName(`${'ab '.repeat(2000)}${'x'.repeat(21)}`)).toBe(false);
  expect(Date.now() - startedAt).toBeLessThan(1000);
});

it('says what is wrong with a name', () => {
  const twoNames = "Please enter family member's first and last name with a maximum of 20 characters each.";
  const cases: [string, string | undefined][] = [
    ['', 'Please enter your full name.'],
    ['   ', 'Please enter your full name.'],
    ['Meera', twoNames],
    ['Meera Iy3r', 'Name must contain only letters'],
    [`Meera ${'i'.repeat(21)}`, twoNames],
    ['Meera Iyer', undefined],
  ];
  for (const [name, message] of cases) expect([name, nameError(name)]).toEqual([name, message]);
});

it('asks for adults only where the relation does', () => {
  const born = (yearsAgo: number, daysLater = 0) => {
    const date = new Date();
    const day = new Date(date.getFullYear() - yearsAgo, date.getMonth(), date.getDate() + daysLater);
    return [day.getDate(), day.getMonth() + 1, day.getFullYear()]
      .map((part) => String(part).padStart(2, '0'))
      .join('/');
  };
  expect(birthDateError(born(17), 'Spouse')).toBe('Must be at least 18 years old');
  expect(birthDateError(born(18, 1), 'Father-in-law')).toBe('Must be at least 18 years old');
  expect(birthDateError(born(18), 'Spouse')).toBeUndefined();
  expect(birthDateError(born(1), 'Son')).toBeUndefined();
  expect(birthDateError('', 'Son')).toBe('Please enter your Date of Birth');
});
