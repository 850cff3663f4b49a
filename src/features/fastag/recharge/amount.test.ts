import { isWithin, limitsOf, typedAmount } from './amount';

test.each([
  ['1,500', '1500'],
  ['100.50', '100'],
  ['.', ''],
  ['₹ 250', '250'],
  ['-5', '5'],
])('a pasted %s is paid as it then shows: %s', (text, shown) => expect(typedAmount(text, '')).toBe(shown));

test.each([
  [{}, 1, 10_000],
  [{ minimumRechargeAmount: 0, maximumRechargeAmount: 0 }, 1, 10_000],
  [{ minimumRechargeAmount: '500', maximumRechargeAmount: '50000' }, 500, 10_000],
  [{ minimumRechargeAmount: 100, maximumRechargeAmount: 3_000 }, 100, 3_000],
])('the terms %j allow ₹%i to ₹%i', (terms, least, most) => {
  const limits = limitsOf(terms);
  const amounts = [least - 1, least, most, most + 1].map(String);
  expect(amounts.map((amount) => isWithin(amount, limits))).toEqual([false, true, true, false]);
});
