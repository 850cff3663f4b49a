import { useState } from 'react';
import type { CreditCardRecord } from '@/api/types/creditCards';
import type { Id } from '@/common/records/values';

/** The card that a route names, until another one is selected; the first for one that isn't there. */
export function useSelectedCard(cards: CreditCardRecord[], params: { cardId?: Id | null } | undefined) {
  const [choice, setChoice] = useState({ params, cardId: params?.cardId });
  // An open screen that is navigated to again gets new parameters.
  if (choice.params !== params) setChoice({ params, cardId: params?.cardId });
  const place = cards.findIndex(({ cardId }) => String(cardId) === String(choice.cardId));
  const selected = Math.max(0, place);

  const select = (cardId: Id | undefined) => setChoice({ params, cardId });
  /** To be asked before the card goes. */
  const neighbour = cards[selected + 1] ?? cards[selected - 1];
  return { selected, card: cards[selected], neighbour, select };
}
