import { useState } from 'react';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { sameId } from '@/common/ids';
import type { Id } from '@/common/records/values';

interface Choice {
  params?: { cardId?: Id | null };
  cardId?: Id | null;
  /** The place of a card that the user deletes. The next card takes it. */
  place?: number;
}

/**
 * The selected card: first the card that the route names, or the first card if the route names none. When the user
 * deletes it, the next card is selected, or the last one if there is no next: call `passOn` before. If the card isn't in
 * the list for another reason, `isUnknown` is true, and there is no card until the user selects one.
 */
export function useSelectedCard(cards: CreditCardRecord[], params: Choice['params']) {
  const [choice, setChoice] = useState<Choice>({ params, cardId: params?.cardId });
  // An open screen that is navigated to again gets new parameters.
  if (choice.params !== params) setChoice({ params, cardId: params?.cardId });

  const found = cards.findIndex(({ cardId }) => sameId(cardId, choice.cardId));
  const isUnknown = found < 0 && choice.cardId != null && choice.place === undefined;
  const selected = found >= 0 ? found : Math.max(0, Math.min(choice.place ?? 0, cards.length - 1));
  const card = isUnknown ? undefined : cards[selected];
  const select = (cardId: Id | undefined) => setChoice({ params, cardId });
  const passOn = () => setChoice({ params, cardId: card?.cardId, place: selected });
  return { selected, card, isUnknown, select, passOn };
}
