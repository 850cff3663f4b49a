import { billFacts, paymentFacts } from './receiptFacts';

test('a receipt shows what came, and leaves out a fee of 0', () => {
  expect(billFacts({ billNumber: 'NP-44711', dueDate: '' })).toEqual([['Bill number', 'NP-44711']]);
  expect(paymentFacts({ bbpsId: 'BB26', customerConvenienceFee: 0 })).toEqual([['BBPS ID', 'BB26']]);
  expect(paymentFacts({ customerConvenienceFee: 12.5 })).toEqual([['Customer Convenience Fee', '12.5']]);
});
