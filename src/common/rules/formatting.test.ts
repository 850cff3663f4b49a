import { PAYMENT_FREQUENCY_OPTION } from '../constants';
import {
  formatBytes,
  getOptionsUsingNumberRange,
  getVehicleDisplayName,
  inputFormatter,
  inputValidator,
  intrinsicValueFormatter,
  selectMapper,
} from './formatting';

test.each<[string | undefined, string, string]>([
  ['string', 'ab1 ç', 'ab '],
  ['string', '  ab  ', 'ab '],
  ['string', ' ', ''],
  ['alphaNumeric', 'a-1 b', 'a1 b'],
  ['address', 'Flat #2, A/B-3 & Co.', 'Flat #2, A/B-3 & Co.'],
  ['address', '12 Rose Villa\nMG Road', '12 Rose Villa MG Road'],
  ['email', 'john_doe+1@my-bank.in', 'john_doe+1@my-bank.in'],
  ['email', 'a b(c)@d.in', 'abc@d.in'],
  ['email', 'Asha Rao <asha@work.example>', 'asha@work.example'],
  ['email', 'mailto:asha@work.example', 'asha@work.example'],
  ['number', '12a', '12'],
  ['number', '12.', '12.'],
  ['number', '12.5.', '12.5'],
  ['number', '1.2.3', '1.23'],
  ['number', 'Rs. 12,000.50', '12000.50'],
  ['number', '.', ''],
  ['option', ' any € text ', ' any € text '],
  [undefined, ' any € text ', ' any € text '],
])('%s: "%s" becomes "%s"', (inputType, text, cleaned) => {
  expect(inputValidator(inputType, text)).toBe(cleaned);
});

test.each([
  ['', 'Rs. 1,50,000.50', '150000'],
  ['12', '12.', '12'],
  ['150000', '150.000', '150000'],
])('whole rupees: after "%s", "%s" becomes "%s"', (before, text, cleaned) => {
  expect(inputValidator('number', text, undefined, { allowedDecimal: false, before })).toBe(cleaned);
});

test.each([
  ['number', '', '98450 11223', '9845011223'],
  ['number', '', '+91 98450-11223', '9845011223'],
  ['number', '98', '09845011223', '9845011223'],
  ['number', '', '9100000000', '9100000000'],
  ['number', '9845011223', '98450711223', '9845011223'],
  ['number', '9845011223', '900000000077', '9000000000'],
  ['alphaNumeric', '', 'ka 03 mw 7712', 'KA03MW7712'],
  ['rcNumber', '', 'ka-03-mw-7712', 'KA 03 MW 7712'],
  [undefined, '', 'any € text', 'ANY € TEXT'],
])('%s of ten letters: after "%s", "%s" becomes "%s"', (inputType, before, text, cleaned) => {
  const options = { allowedSpace: false, maxLength: 10, before };
  expect(inputValidator(inputType, text, 'uppercase', options)).toBe(cleaned);
});

test('the case is changed before the text is cleaned', () => {
  expect(inputValidator('rcNumber', 'mh02', 'uppercase')).toBe('MH 02');
  expect(inputValidator('rcNumber', 'm')).toBe('');
  expect(inputValidator('email', 'A@B.IN', 'lowercase')).toBe('a@b.in');
});

test.each([
  ['1234567', '12,34,567'],
  ['1234.5', '1,234.5'],
  ['1500.50', '1,500.50'],
  ['1234.567', '1,234.57'],
  ['1234.', '1,234.'],
  ['1,234', '0'],
  [1500.5, '1,500.5'],
  ['', ''],
  [null, null],
])('the amount %s is shown as %s', (value, shown) => {
  expect(inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value }, 'display')).toBe(shown);
});

test('amounts are stored without commas, other values as they are', () => {
  expect(inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: '12,34,567' }, 'store')).toBe('1234567');
  expect(inputFormatter({ value: '12,34,567' }, 'store')).toBe('12,34,567');
  expect(intrinsicValueFormatter({ inputType: 'number', value: '12.5' })).toBe(12.5);
  expect(intrinsicValueFormatter({ inputType: 'number', value: 'x' })).toBe(0);
  expect(intrinsicValueFormatter({ inputType: 'string', value: '12' })).toBe('12');
});

test.each<[string | undefined, unknown, unknown]>([
  ['GENDER_MAPPING', 'male', 'Male'],
  ['GENDER_MAPPING', 'X', 'X'],
  ['GENDER_MAPPING', 5, ''],
  ['POLICY_STATUS_MAPPING', 'paid_up', 'Paid up'],
  ['RELATION_MAPPING', 'SPOU', 'Spouse'],
  ['RELATION_MAPPING', 'Uncle', 'Uncle'],
  ['PAYMENT_FREQUENCY', 'Quaterly', 'Quarterly'],
  ['LABEL_SELECTOR', 'Quaterly', 'Quarterly'],
  ['LABEL_SELECTOR', 'typed by hand', 'typed by hand'],
  [undefined, 'Quaterly', 'Quaterly'],
  [undefined, 0, ''],
])('%s shows %s as %s', (selectValueMapperType, value, shown) => {
  expect(selectMapper({ selectValueMapperType, value, validations: { option: PAYMENT_FREQUENCY_OPTION } })).toBe(shown);
});

test('numbered options', () => {
  const years = getOptionsUsingNumberRange({ minNumber: 1, maxNumber: 2, labelSuffix: 'Year', valueSuffix: 'Year' });
  expect(years).toEqual([
    { label: '1 Year', value: '1 Year' },
    { label: '2 Years', value: '2 Years' },
  ]);
  expect(getOptionsUsingNumberRange({ minNumber: 3, maxNumber: 3 })).toEqual([{ label: '3', value: '3' }]);
  expect(getOptionsUsingNumberRange({ minNumber: 3, maxNumber: 1 })).toEqual([]);
});

test('vehicle names', () => {
  expect(getVehicleDisplayName({ make: 'Tata', model: 'Nexon' })).toBe('Tata Nexon');
  expect(getVehicleDisplayName({ model: 'Nexon' })).toBe('Nexon');
  expect(getVehicleDisplayName({ make: null })).toBe('');
});

test('the size of a file', () => {
  expect([Number.NaN, 0, 1023, 1536, 1_000_000, 1024 ** 2].map(formatBytes)).toEqual([
    '0 Bytes',
    '0 Bytes',
    '1023 Bytes',
    '1.5 KB',
    '976.56 KB',
    '1 MB',
  ]);
});
