import { today } from '@/common/rules/dates';
import { paidPolicyQuestions } from './questions';

const all = ['Monthly', 'Quaterly', 'Half Yearly', 'Yearly', 'Single'];

test.each([
  ['life', 1, undefined, all, 40],
  ['health', 2, today(), all, 40],
  ['motor', 3, today(), ['Yearly', 'Single'], 5],
  ['anything else', 9, today(), ['Yearly', 'Half Yearly', 'Quaterly', 'Monthly', 'Single'], 5],
])('what is left to ask of a policy for %s', (_, categoryId, maxDate, frequencies, terms) => {
  const [plan, start, frequency, term] = paidPolicyQuestions(3, { categoryId, paymentFrequency: 'Yearly' });
  expect(plan?.name).toBe('planName');
  expect(start?.validations.maxDate).toBe(maxDate);
  expect(frequency?.validations.option?.map(({ value }) => value)).toEqual(frequencies);
  expect(term?.validations.option).toHaveLength(terms);
  expect(paidPolicyQuestions(3, { categoryId, paymentFrequency: 'Single' })).toHaveLength(3);
  expect(paidPolicyQuestions(0, { categoryId })).toEqual([]);
});
