import { POLICY_STATUS_TYPES, RELATION_LIST } from '../constants';
import type { Field } from './field';
import { checkAllFieldsNotBlank, checkFieldsError, onSubmitValidateUtil, questionMapper } from './validation';

const LABEL = 'Field';
const required = 'Field is required';
const invalid = 'Enter a valid Field';

const messageOf = (field: Partial<Field>, allowBlank?: boolean) =>
  onSubmitValidateUtil({ name: 'field', errorLabel: LABEL, ...field }, allowBlank).errorMessage;

test('blank values', () => {
  expect(messageOf({ value: '' })).toBe(required);
  expect(messageOf({ value: null }, true)).toBe('');
  expect(messageOf({ value: '', validations: { isNotMandatory: true, minLength: 3 } })).toBe('');
  expect(messageOf({ value: 0 })).toBe('');
  expect(messageOf({ value: false, valueType: 'boolean', validations: { isNotNullish: true } })).toBe('');
  expect(checkAllFieldsNotBlank([0, false, 'a'])).toBe(true);
  expect(checkAllFieldsNotBlank(['a', null])).toBe(false);
});

test('limits come before the rule of the kind', () => {
  const pincode = { valueType: 'pincode', validations: { minLength: 6, maxLength: 6 } };
  expect(messageOf({ ...pincode, value: '1100' })).toBe('Field must have minimum 6 characters');
  expect(messageOf({ ...pincode, value: '1100011' })).toBe('Field must have maximum 6 characters');
  expect(messageOf({ ...pincode, value: '11000a' })).toBe(invalid);
  expect(messageOf({ value: '5', validations: { exactValue: 5, minLength: 9 } })).toBe('Kindly enter the value 5');
  expect(messageOf({ value: 5, valueType: 'pincode', validations: { exactValue: 5 } })).toBe('');
});

test.each<[string, unknown, boolean]>([
  ['mobileNumber', '9876543210', true],
  ['mobileNumber', '5876543210', false],
  ['mobileNumber', 9876543210, false],
  ['panNumber', 'abcde1234F', true],
  ['panNumber', 'abcd12345F', false],
  ['fullName', 'Asha Rao', true],
  ['fullName', 'Asha  Rao', true],
  ['fullName', 'Al Rao', false],
  ['fullName', 'Asha ', false],
  ['fullName', `${'a'.repeat(31)} Rao`, false],
  ['email', 'john_doe@my-bank.in', true],
  ['email', '"john doe"@bank.in', true],
  ['email', 'john..doe@bank.in', false],
  ['email', 'john@bank', false],
  ['email', 'john@bank.i', false],
  ['email', 'john@b@bank.in', false],
  ['email', 'Info@bank.in', false],
  ['email', 'john@yopmail.com', false],
  ['email', 'john@mail.yopmail.com', true],
  ['rcNumber', 'MH 02 AB 3933', true],
  ['registrationNumber', 'MH 02 AB 3933', false],
  ['date', '29/02/2024', true],
  ['date', '31/02/2024', false],
  ['string', '?', true],
])('%s %s passes: %s', (valueType, value, passes) => {
  expect(messageOf({ valueType, value })).toBe(passes ? '' : invalid);
});

test('ranges include their bounds', () => {
  const income = { valueType: 'number', validations: { minNumber: 100000, maxNumber: 50000000 } };
  expect(messageOf({ ...income, value: '99999' })).toBe('Minimum Field allowed is 100000');
  expect(messageOf({ ...income, value: '100000' })).toBe('');
  expect(messageOf({ ...income, value: '50000001' })).toBe('Maximum Field allowed is 50000000');
  expect(messageOf({ ...income, value: '3 L' })).toBe('');

  const date = { valueType: 'date', validations: { minDate: '05/01/2024', maxDate: '10/01/2024' } };
  expect(messageOf({ ...date, value: '04/01/2024' })).toBe('Kindly choose the date above or equal to 05/01/2024');
  expect(messageOf({ ...date, value: '05/01/2024' })).toBe('');
  expect(messageOf({ ...date, value: '10/01/2024' })).toBe('');
  expect(messageOf({ ...date, value: '11/01/2024' })).toBe('Kindly choose the date lower or equal to 10/01/2024');
});

test('options match by type, by the text shown for a stored code, or not at all for free texts', () => {
  const notListed = 'Select a valid Field from the dropdown';
  const relation = {
    valueType: 'option',
    selectValueMapperType: 'RELATION_MAPPING',
    validations: { option: RELATION_LIST },
  };
  expect(messageOf({ ...relation, value: 'Spouse' })).toBe('');
  expect(messageOf({ ...relation, value: 'SPOU' })).toBe('');
  expect(messageOf({ ...relation, value: 'BOSS' })).toBe(notListed);

  const has = { valueType: 'option', validations: { option: [{ label: 'Has', value: 1 }] } };
  expect(messageOf({ ...has, value: 1 })).toBe('');
  expect(messageOf({ ...has, value: '1' })).toBe(notListed);
  expect(messageOf({ ...has, value: 0 })).toBe(required);

  const status = { valueType: 'option', validations: { option: POLICY_STATUS_TYPES }, value: 'My own' };
  expect(messageOf(status)).toBe(notListed);
  expect(messageOf({ ...status, name: 'planName' })).toBe('');

  expect(messageOf({ valueType: 'select', value: '3 L' })).toBe('');
  expect(messageOf({ valueType: 'select', value: 'Other' })).toBe(required);
});

test('a sectioned form is checked field by field', () => {
  const field = (name: string, errorKeyName?: string) => ({ name, errorKeyName, errorLabel: name, value: '' });
  const section = (...children: object[]) => ({ ...field('section'), children });
  const fields = questionMapper<Field & { children?: Field[] }>([
    field('a'),
    section(field('b'), section(field('c', 'shared'))) as Field,
    section() as Field,
    field('d', 'shared'),
  ]);
  expect(fields.map(({ name }) => name)).toEqual(['a', 'b', 'c', 'd']);
  expect(checkFieldsError(fields)).toEqual({ a: 'a is required', b: 'b is required', shared: 'd is required' });
  expect(checkFieldsError(fields, true)).toEqual({});
});
