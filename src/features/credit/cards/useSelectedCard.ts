import { useState } from 'react';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { sameId } from '@/common/ids';
import type { Id } from '@/common/records/values';

interface Choice {
  params?: { cardId?: Id | null };
  cardId?: Id | null;
  /** The last known place of the selected card in the list. */
  place: number;
}

/**
 * The selected card: first the card that the route names, or the first card if the route names none that is there. When
 * the selected card is deleted, the next card is selected, or the last one if there is no next.
 */
export function useSelectedCard(cards: CreditCardRecord[], params: Choice['params']) {
  const [choice, setChoice] = useState<Choice>({ params, cardId: params?.cardId, place: 0 });
  const found = cards.findIndex(({ cardId }) => sameId(cardId, choice.cardId));
  // An open screen that is navigated to again gets new parameters.
  if (choice.params !== params) setChoice({ params, cardId: params?.cardId, place: 0 });
  else if (found >= 0 && found !== choice.place) setChoice({ ...choice, place: found });

  const selected = found >= 0 ? found : Math.max(0, Math.min(choice.place, cards.length - 1));
  const select = (cardId: Id | undefined) => setChoice({ params, cardId, place: selected });
  return { selected, card: cards[selected], select };
}
