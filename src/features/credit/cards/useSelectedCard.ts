import { useState } from 'react';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { sameId } from '@/common/ids';
import type { Id } from '@/common/records/values';

interface Choice {
  params?: { cardId?: Id | null };
  cardId?: Id | null;
  /** Where it was last. */
  place: number;
}

/**
 * The card that a route names, until another one is selected; the first for one that isn't there. When the selected one
 * is deleted, the next takes its place, and behind the last the one before it.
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
