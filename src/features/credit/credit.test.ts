import { getSvgXML } from '@/assets/credit/pictures';
import { getUniqueCategoryLogos } from './cards/categoryLogos';
import { searchCards } from './cards/picker/searchCards';

test.each([
  [300, '180deg'],
  [750, '315deg'],
  ['750', '315deg'],
  [900, '360deg'],
  ['', '240deg'],
  ['pending', '240deg'],
  [120, '180deg'],
  [1200, '360deg'],
])('the needle for the score %p is turned by %s', (score, angle) => {
  expect(getSvgXML('#CF0707', score).angle).toBe(angle);
});

test.each([
  ['GOLD', ['Gold Rewards Card', 'Gold (Metal)']],
  ['gold   card', ['Gold Rewards Card']],
  ['card gold', []],
  ['(', ['Gold (Metal)']],
  ['hooghly', []],
])('the search %p finds %p', (search, found) => {
  const banks = [
    { name: 'Kaveri', creditCards: [{ cardId: 1, cardName: 'Gold Rewards Card' }, { cardId: 2 }] },
    { name: 'Hooghly', creditCards: [{ cardId: 3, cardName: 'Gold (Metal)' }] },
  ];
  const names = searchCards(banks, 'all', search).flatMap(({ creditCards }) =>
    creditCards?.map((card) => card.cardName),
  );
  expect(names).toEqual(found);
});

test('a kind of insurance has the place of its first benefit and the logo of its last', () => {
  const benefit = (categoryName: string, categoryLogoSummary: string) => ({ categoryName, categoryLogoSummary });
  const insurance = [
    benefit('A', 'a1'),
    benefit('B', 'b'),
    benefit('', 'x'),
    null,
    benefit('A', 'a2'),
    benefit('C', ''),
  ];
  expect(getUniqueCategoryLogos(insurance)).toEqual(['a2', 'b']);
  expect(getUniqueCategoryLogos(undefined)).toEqual([]);
});
