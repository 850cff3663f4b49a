import { billName } from './bills';

test('a bill has one name however its number was typed, and no two bills share one', () => {
  const bill = { heading: 'Sahyadri Power', subHeading: 'SF00400001' };
  expect(billName({ ...bill, subHeading: 'sf 00400001', upcomingPaymentsId: 7 })).toBe(billName(bill));
  const unnumbered = [1, 2].map((upcomingPaymentsId) => billName({ heading: 'Sahyadri Power', upcomingPaymentsId }));
  expect(new Set([billName(bill), ...unnumbered]).size).toBe(3);
});
