import type { CreditCardRecord } from '../../src/api/types/creditCards';

export interface CreditCardsState {
  cards: CreditCardRecord[];
}

export const creditCards = (): CreditCardsState => ({ cards: [] });
