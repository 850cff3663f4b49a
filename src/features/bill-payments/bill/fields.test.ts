import { fieldError } from './fields';
import { plansWith } from './plans';

test.each([
  ['', { regex: '^\\d{4}$', minLength: 4 }, 'This field is required'],
  ['12', { regex: '^\\d{4}$', minLength: 4 }, 'Please enter valid Number'],
  ['12', { regex: '^\\d{4}$', example: '1234' }, 'Please enter valid Number, for e.g. 1234'],
  ['a1234b', { regex: '\\d{4}' }, undefined],
  ['12', { regex: '(?i)[', minLength: 3 }, 'Minimum length is 3'],
  ['12345', { maxLength: 4 }, 'Maximum length is 4'],
  ['12345', { minLength: 0, maxLength: 0 }, undefined],
])('%j under %j', (value, rules, error) => {
  expect(fieldError({ fieldName: 'Number', ...rules }, value)).toBe(error);
});

test('plans are found by any of their figures as typed, and by their words in any case', () => {
  const plans = [
    { id: 1, amount: 199, data: '1 GB', planDescription: 'Unlimited calls' },
    { id: 2, amount: 299, validity: '28 days', planDescription: 'With 99 SMS' },
  ];
  const found = (search: string) => plansWith(plans, search).map(({ id }) => id);
  expect([found('  '), found('199'), found('99'), found('UNLIMITED'), found('1 gb')]).toEqual([
    [1, 2],
    [1],
    [1, 2],
    [1],
    [],
  ]);
});
