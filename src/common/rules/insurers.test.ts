import { searchInsurers } from './insurers';

test('a search finds the names that hold its letters in their order, whatever they are', () => {
  const insurers = [{ name: 'North Shield General' }, { name: 'Life (India)' }, {}];
  const found = (search: string) => searchInsurers(insurers, search).map((insurer) => insurers.indexOf(insurer));
  expect(['', 'NSG', 'gsn', '(', 'll', 'd G', '.*'].map(found)).toEqual([[0, 1, 2], [0], [], [1], [0], [0], []]);
});
