import { convertDate, frequencyText, isMotorPolicy } from './policies';

test('the texts of a policy', () => {
  expect(['Quaterly', 'Yearly premium', 'Monthly', '', null].map(frequencyText)).toEqual([
    'Quarterly Premium',
    'Yearly premium',
    'Monthly Premium',
    '',
    '',
  ]);
  expect(['05/03/2026', '31/02/2026', undefined].map(convertDate)).toEqual(['5 Mar ‘26', '31/02/2026', '']);
});

test('a motor policy is known by the id of its category, or by its name', () => {
  const policies = [{ categoryId: 3 }, { categoryId: '3' }, { categoryName: 'Motor' }, { categoryId: 1 }, {}];
  expect(policies.map(isMotorPolicy)).toEqual([true, true, true, false, false]);
});
