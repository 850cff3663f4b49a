import { amountText, westernAmount } from './amounts';
import { billAmount } from './bills';

test('an amount stands in whole rupees, with a comma after the lakhs and the crores', () => {
  expect([500, 1000, 250_000, 12_345_678, 999.5].map(amountText)).toEqual([
    '500',
    '1,000',
    '2,50,000',
    '1,23,45,678',
    '1,000',
  ]);
});

test('a western amount has a comma before each three digits, and its own decimals', () => {
  const shown = [999, 1500.5, -100_000, '12,34,567.1234', null].map(westernAmount);
  expect(shown).toEqual(['999', '1,500.5', '-100,000', '1,234,567.1234', '']);
});

test('what is to be paid has its paise', () => {
  expect([1240.5, 250_000, 0.05, undefined, '1089'].map(billAmount)).toEqual([
    '₹ 1,240.50',
    '₹ 2,50,000',
    '₹ 0.05',
    '₹ 0',
    '₹ 1,089',
  ]);
});
