import { amountText } from './amounts';

test('an amount stands in whole rupees, with a comma after the lakhs and the crores', () => {
  expect([500, 1000, 250_000, 12_345_678, 999.5].map(amountText)).toEqual([
    '500',
    '1,000',
    '2,50,000',
    '1,23,45,678',
    '1,000',
  ]);
});
