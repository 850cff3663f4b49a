import { getRiskValues } from './risk';

test('a coverage between two bands has no name', () => {
  const texts = [0, 45, 45.5, 46, 75, 76, 90, 91, 100, 101, -5, undefined].map(
    (percent) => getRiskValues(percent).text,
  );
  expect(texts).toEqual([
    ...['High Risk', 'High Risk', '', 'Risk', 'Risk', 'Low Risk', 'Low Risk', 'No Risk', 'No Risk'],
    ...['', '', ''],
  ]);
});
