import type { CardIssuerGroup } from '@/api/types/creditCards';

/** Whether the name contains all words of the search, in their order. */
function matches(name: string | undefined, search: string) {
  const text = (name ?? '').toLowerCase();
  let from = 0;
  return search
    .toLowerCase()
    .split(' ')
    .filter(Boolean)
    .every((piece) => {
      const at = text.indexOf(piece, from);
      from = at + piece.length;
      return at >= 0;
    });
}

/** The banks with the cards that match the search. Banks without a match are left out. */
export function searchCards(banks: CardIssuerGroup[], bank: string, search: string) {
  const wanted = banks.filter(({ name }) => bank === 'all' || name === bank);
  if (!search) return wanted;
  return wanted
    .map((group) => ({
      ...group,
      creditCards: group.creditCards?.filter(({ cardName }) => cardName && matches(cardName, search)),
    }))
    .filter(({ creditCards }) => creditCards?.length);
}
